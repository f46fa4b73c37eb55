#version 330

in vec3 ambient, sunlight, lightPlace;
out vec4 color;

uniform sampler2D groundLight;   // red: sunlight, alpha: how much sky is seen
uniform vec3 hazeColor, haze;

void main() {
    vec2 light = texture(groundLight, lightPlace.xy).ra;
    vec3 lit = (ambient + sunlight * light.r) * light.g;
    color = vec4(mix(lit, hazeColor, clamp(lightPlace.z, 0., haze.z)), 1.);
}
