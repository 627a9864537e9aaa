in vec2 disc;
in vec4 tint;
out vec4 color;

void main()
{
    float inside = max(0.0, 1.0 - length(disc));
    color = vec4(tint.rgb, tint.a * inside * inside * (3.0 - 2.0 * inside));
}
