// Floor and walls under the light map, which holds halves. The picture's alpha says how much the floor mirrors; wet floor also shines.
// Light above 1 is held back, or torches burn out. What the lamps add falls off in dithered steps; `camera` keeps those on the floor.
uniform sampler2D picture;
uniform sampler2D lightMap;
uniform vec4 pixel;
uniform vec4 camera;
uniform vec4 ambient;

// 4x4 ordered dither
float threshold(vec2 p)
{
    vec2 fine = fract(p * 0.5), coarse = fract(floor(p * 0.5) * 0.5);
    return abs(fine.x - fine.y) + fine.y * 0.5 + abs(coarse.x - coarse.y) * 0.25 + coarse.y * 0.125;
}

void main()
{
    vec4 p = texture2D(picture, uv);
    vec3 lamps = texture2D(lightMap, gl_FragCoord.xy * pixel.xy).rgb * 2.0 - ambient.rgb;
    float strength = max(max(lamps.r, lamps.g), max(lamps.b, 0.01));
    float steps = floor(strength * 7.0 + 0.05 + 0.9 * threshold(floor(gl_FragCoord.xy) + camera.xy)) / 7.0;
    vec3 light = ambient.rgb + lamps * mix(1.0, steps / strength, 0.35);
    gl_FragColor = vec4(p.rgb * (min(light, 1.0) + max(light - 1.0, 0.0) * 0.35) + light * p.a * 0.06, p.a);
}
