#version 330

in vec3 ambient, sunlight, shadowPlace;
out vec4 color;

uniform sampler2DShadow shadowMap;

void main() {
    color = vec4(ambient + sunlight * texture(shadowMap, shadowPlace), 1.);
}
