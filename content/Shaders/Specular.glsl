// As Sprite, with slanted streaks on the bright pixels that slide as the light moves.
// gleam: the light's pixel in the target, its height in the world, its reach in pixels. It is in front while it is below _SortLayerOrder.
uniform sampler2D sheet;
uniform vec4 gleam;
uniform vec4 _SortLayerOrder;

void main()
{
    vec4 p = texture2D(sheet, uv);
    bool lit = color.a > 0.5, glows = p.a > 0.994 && p.a < 0.998;
    if (!lit && color.a > 0.48 && p.a < 0.5) discard;
    vec2 away = gl_FragCoord.xy - gleam.xy;
    float near = clamp(1.0 - length(away) / max(gleam.w, 1.0), 0.0, 1.0) * clamp(_SortLayerOrder.x - gleam.z + 0.5, 0.0, 1.0);
    float streak = 0.25 + 0.75 * step(mod(away.x + away.y * 0.5, 26.0), 5.0);
    vec3 shine = vec3(0.8, 0.92, 1.0) * (streak * near * p.b * 1.3);
    vec3 c = lit ? p.rgb * (glows ? vec3(1.0) : color.rgb * 2.0) + shine : color.rgb * p.a;
    gl_FragColor = vec4(c, p.a) * (lit ? color.a * 2.0 - 1.0 : color.a * 2.0);
}
