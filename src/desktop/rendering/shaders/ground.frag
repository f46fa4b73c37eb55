#version 330

in vec3 ambient, sunlight, lightPlace;
out vec4 colour;

uniform sampler2D groundLight;   // red: sunlight, alpha: how much sky is seen
uniform vec3 hazeColour, haze;

void main() {
    vec2 light = texture(groundLight, lightPlace.xy).ra;
    vec3 lit = (ambient + sunlight * light.r) * light.g;
    colour = vec4(mix(lit, hazeColour, clamp(lightPlace.z, 0., haze.z)), 1.);
}
