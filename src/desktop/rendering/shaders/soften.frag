#version 330

in vec2 at;
out vec4 color;

uniform sampler2D rough;
uniform vec2 texel;

void main() {
    vec2 x = vec2(texel.x, 0.), y = vec2(0., texel.y);
    vec4 sum = texture(rough, at) * 2.;
    sum += texture(rough, at + x) + texture(rough, at - x) + texture(rough, at + y) + texture(rough, at - y);
    sum += .5 * (texture(rough, at + x + y) + texture(rough, at - x - y) + texture(rough, at + x - y) + texture(rough, at - x + y));
    color = vec4(sum.ra / 8., 1., 1.);
}
