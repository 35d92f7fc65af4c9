// The vertex colour is half the tint. Its alpha: upper half lit, lower half flat in that colour, the rest is opacity.
// Pixels of alpha 254 glow: light leaves them as they are.
// An opaque flat shape leaves out faint pixels, or an outline would fill the shadow that furniture has in its picture.
uniform sampler2D sheet;

void main()
{
    vec4 p = texture2D(sheet, uv);
    bool lit = color.a > 0.5, glows = p.a > 0.994 && p.a < 0.998;
    if (!lit && color.a > 0.48 && p.a < 0.5) discard;
    vec3 c = lit ? p.rgb * (glows ? vec3(1.0) : color.rgb * 2.0) : color.rgb * p.a;
    gl_FragColor = vec4(c, p.a) * (lit ? color.a * 2.0 - 1.0 : color.a * 2.0);
}
