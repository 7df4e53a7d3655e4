Pod::Spec.new do |s|
  s.name = 'WebCookies'
  s.version = '1.0.0'
  s.summary = 'Forgets the cookies of the web views.'
  s.author = 'quillbury'
  s.homepage = 'https://docs.expo.dev/modules/'
  s.license = 'Proprietary'
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.source = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
  s.source_files = '**/*.swift'
end
