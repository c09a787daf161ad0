/*
 * Draws and stages a lesson about sports. Paint runs at module load and files pictures under names
 * such as "playing badminton"; Words asks for them by the same strings, so a renamed picture must
 * change in both. V2 sets two lists of six scenes beside the Words, in the same order. Plays, Hoop
 * and Mesh build the figures and things, while ThroughTheRing and PingPong hang timed moves on a
 * ball. Node heights grow upwards, but canvas drawing and path strings count downwards.
 */
namespace Kestova.Camps;

/// <summary>Everybody wants to play another game, so they play them all at once.</summary>
public sealed partial class C5_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's play badminton!", "🏸");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Hills,
        Place.Playground,
        Place.Garden,
        Place.Meadow,
        Place.Beach,
        Place.SchoolYard,
        Place.Park,
    ];

    public override string[] Hosts => ["jun", "rabbit", "grandpa", "mei"];

    /// <summary>
    /// The second string is a picture name that Paint registers. V2 follows this order, so a word
    /// that moves takes its page and its view along.
    /// </summary>
    public override Word[] Words =>
    [
        new("basketball", "playing basketball", "Bear is throwing the basketball.", "Which ball is orange?"),
        new("table tennis", "playing table tennis", "Mouse is playing table tennis on a small table.", "Which game needs a table?"),
        new("badminton", "playing badminton", "In badminton, the ball has feathers.", "Which game has a ball with feathers?"),
        new("volleyball", "playing volleyball", "Panda is hitting the volleyball with his hands.", "Which ball flies over a high net?"),
        new("skating", "playing skating", "Mei is skating on the ice.", "Which sport is on the ice?"),
        new("goal", "playing goal", "Fox is standing in the goal.", "Where does a football go?"),
    ];

    public override Phrase[] Phrases => ["Let's play badminton!", ("She has the ball.", "doing/mei/Hold/🏀")];

    public override Phrase[] Tale => ["Every friend wants to play a different game.", "So they play them all at once, and the ball lands in Grandpa's soup."];

    /// <summary>
    /// The runtime calls this at module load and nothing here does, so it must stay static, without
    /// parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The foreach variable is new on each turn, so each lambda keeps its own sport even if it
        // runs after the loop. "skating" has no arm in Plays and gets Mei by the default, as would
        // a sport added here without an arm.
        foreach (var sport in (string[])["basketball", "table tennis", "badminton", "volleyball", "skating", "goal"])
            Sprite.Paint($"playing {sport}", () => [Plays(sport)]);
        Sprite.Paint(Bat, 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 250 V 490", "#D9A068", 34);
            // The head ends at y 250, where the handle begins, and covers the joint because it is
            // drawn second.
            Drawn.Fill(canvas, "M 166 130 A 90 100 0 0 1 346 130 Q 346 216 290 250 H 222 Q 166 216 166 130 Z", "#FF4F6B", "#D92A48");
        });
        // The emoji has a shuttlecock of its own beside it.
        Sprite.Paint(Racket, 512, canvas =>
        {
            // Difference keeps what lies outside x 216 to 420 and y 330 to 500, so the emoji loses
            // that patch. A clip works on later drawing, so it has to come first.
            canvas.ClipRect(new(216, 330, 420, 500), SkiaSharp.SKClipOperation.Difference, antialias: false);
            ((Sprite)"🏸").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint("little white ball", () => [Oval(0, 0, 380, 380, Color.White, "#C9D6E6")]);
        Sprite.Paint("shuttlecock", 512, canvas =>
        {
            // The tilt stands outside the loop's Save and Restore, so feathers, band and cork lean
            // together.
            canvas.RotateDegrees(28, 256, 256);
            // The feathers turn by -26, -13, 0, 13 and 26 degrees around a point near their feet.
            // Without Save and Restore the turns would add up, and the second would stand at -39.
            for (var i = -2; i <= 2; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 13, 256, 420);
                Drawn.Fill(canvas, "M 246 400 L 216 90 Q 256 20 296 90 L 266 400 Z", "#FFFFFF", "#CBD9EA");
                Drawn.Line(canvas, "M 256 390 V 90", "#AFC2D8", 6);
                canvas.Restore();
            }
            Drawn.Line(canvas, "M 186 250 Q 256 230 326 250", "#7FA6D0", 9);
            // Drawn last, the cork begins at y 390 and hides the feather feet, which reach down to
            // 400.
            Drawn.Fill(canvas, "M 204 390 H 308 Q 312 490 256 492 Q 200 490 204 390 Z", "#FF7A6B", "#D9423F");
        });
    }

    // As small as it is in a hand.
    const string Bat = "little bat", Racket = "racket alone";

    /// <summary>Somebody plays, in a place of 600 by 600: for cards, and large on the stage.</summary>
    static Node Plays(string sport) => Group(sport, 0, 0, 0, 0, sport switch
    {
        "basketball" =>
        [
            Friend("bear", 60, Pose.Throw, .92f, -290, "🏀"),
        ],
        "table tennis" =>
        [
            Friend("mouse", 120, Pose.Stand, 1.45f, -290),
            Table(-90, -295, 400, 170, "#57C568"),
            Flat("net", -90, -100, 14, 70, Color.White, 6),
            Pic("🏓", -40, 20, 200),
            Oval(-230, 60, 76, 76, Color.White, "#C9D6E6"),
        ],
        "badminton" =>
        [
            Friend("rabbit", 60, Pose.Hold, .95f, -280, Racket),
            Pic("shuttlecock", -190, 160, 190).Turned(140),
        ],
        "volleyball" =>
        [
            Mesh(-200, -280, 460),
            Friend("panda", 90, Pose.Hold, .95f, -290, "🏐"),
        ],
        "goal" =>
        [
            Pic("🥅", 0, -10, 600),
            Friend("fox", 0, Pose.Catch, .72f, -270, "⚽"),
        ],
        _ => [Friend("mei", 20, Pose.Skate, .98f, -280)],
    });

    /// <summary>A basket on its post. The ring is so high above the ground.</summary>
    static Node Hoop(float x, float ring, float size, float foot = Ground) => Group("hoop", x, ring, 0, 0,
        Box(118 * size, (foot - ring) / 2 + 50 * size, 26 * size, ring - foot + 100 * size, 10, "#8D97AB", "#6A748A"),
        Box(94 * size, 60 * size, 30 * size, 200 * size, 10, "#FFFFFF", "#D5E1F0"),
        Box(94 * size, 60 * size, 30 * size, 70 * size, 0, "#FF8A3D"),
        Stroke("M -70 0 L -46 96 L 46 96 L 70 0 M -36 0 L -20 96 M 36 0 L 20 96 M -58 46 H 58", 7, Color.White).Sized(size),
        Oval(0, 0, 160 * size, 34 * size, Color.Clear).Edged(12 * size, "#FF6B4A"));

    /// <summary>A net between two courts. It goes a little way into the picture.</summary>
    static Node Mesh(float x, float y, float height)
    {
        const float near = -115, far = 115, up = 70;
        // A share is a part of the height, 0 at the foot and 1 at the top, and the far end is
        // lifted by up. The result is negative because paths count downwards. For a height of 400,
        // share .95 gives -380 at the near post and -450 at the far one.
        float Y(float at, float share) => -height * share - up * (at - near) / (far - near);
        // The space at the end lets many pieces be joined into one path. Five uprights stand 230 /
        // 6, about 38, apart, and three strings run along between the posts.
        string Line(float x1, float share1, float x2, float share2) => $"M {Point(x1, Y(x1, share1))} L {Point(x2, Y(x2, share2))} ";
        return Group("net", x, y, 0, 0,
            Flat("far post", far, height / 2 + up, 16, height, "#8A5A3C", 8),
            Stroke(string.Concat(
            [
                .. new[] { .56f, .68f, .8f }.Select(share => Line(near, share, far, share)),
                .. Enumerable.Range(1, 5).Select(i => near + i * (far - near) / 6).Select(at => Line(at, .5f, at, .95f)),
            ]), 6, Color.White),
            Stroke(Line(near, .95f, far, .95f), 18, "#FF8A3D"),
            Stroke(Line(near, .48f, far, .48f), 10, Color.White),
            Flat("near post", near, height / 2, 20, height, "#A9704A", 8));
    }

    /// <summary>A ball goes through the ring, and lies on the ground then.</summary>
    static Node ThroughTheRing(Node ball, Vector2 ring, float at) => ball
        .Moves((ball.Position.X + ring.X) / 2, ring.Y + 130, at, .45f)
        .Moves(ring.X, ring.Y + 60, at + .45f, .35f)
        // The net holds it for everybody to see.
        .Moves(ring.X, ring.Y - 50, at + .8f, .3f)
        .Sounds("fx:bounce", at + 1);

    /// <summary>
    /// Each of the eight turns lasts .6: half of it up to 70 above the middle, half down to the
    /// other side. Even turns go right and odd ones left, so after the last, at 4.8, the ball is
    /// back on the left where it began.
    /// </summary>
    static Node PingPong(float x, float y, float wide) => Enumerable.Range(0, 8).Aggregate(
        Oval(x - wide, y, 46, 46, Color.White, "#C9D6E6"),
        (ball, i) => ball.Moves(x, y + 70, i * .6f, .3f).Moves(i % 2 == 0 ? x + wide : x - wide, y, i * .6f + .3f, .3f));

    /// <summary>
    /// On the first page the ring is given twice, to Hoop and to ThroughTheRing, and both must
    /// agree or the ball misses. That ball goes from -180, 70 over 35, 190 to 250, 120 by time 1,
    /// and sinks to 250, 10 by 1.3, inside the net.
    /// </summary>
    public Node V2() => TellAndAsk(Words,
    [
        Page(Place.Hills,
            Friend("bear", -110, Pose.Cheer, .8f).FacingRight(),
            Hoop(250, 60, .9f),
            ThroughTheRing(Pic("🏀", -180, 70, 110), new(250, 60), .2f)),
        Page(Place.Hills,
            Friend("mouse", -190, Pose.Hold, 1.1f, holds: Bat),
            Friend("duck", 370, Pose.Hold, .75f, holds: Bat),
            Table(95, Ground, 300, 150, "#57C568"),
            Flat("net", 95, -170, 12, 60, Color.White, 6),
            PingPong(95, -130, 110)),
        Page(Place.Hills,
            Friend("duck", -130, Pose.Hold, .85f, holds: Racket).Feels(Feeling.Happy),
            Big("shuttlecock", 200, -70, 360)),
        Page(Place.Hills,
            Friend("panda", -90, Pose.Cheer, .8f),
            Mesh(160, Ground, 400),
            Pic("🏐", -90, 700, 130).Moves(-100, 110, .2f, .6f).Moves(160, 120, .8f, .4f).Moves(300, -20, 1.2f, .4f),
            Friend("pip", 320, Pose.Cheer, .5f)),
        Page(Place.Snow,
            Oval(60, -290, 860, 170, "#FFFFFF", "#BBD6EE"),
            Oval(60, -290, 810, 140, "#D8F5FF", "#8FD3F5"),
            Friend("mei", -420, Pose.Skate, .8f, -300).Moves(100, -300, .3f, 1.5f)),
        Page(Place.Hills,
            Pic("🥅", 70, -120, 500),
            Friend("fox", 70, Pose.Catch, .62f, Ground + 20, "⚽"))
    ],
    [
        // The balls have plans of their own.
        View(Place.Street, Mood.Day, 1.3f, Friend("bear", 0, Pose.Shrug, 1.05f, -400).Feels(Feeling.Surprised).Looks(0, 8), Pic("🏀", 0, 330, 260).Bobs(0, 60, .3f).Bobs(0, 60, 1)),
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("mouse", -130, Pose.Hold, 1.3f, -300, Bat), Table(60, -430, 900, 210, "#57C568"), Flat("net", 140, -160, 16, 120, Color.White, 6), PingPong(140, 0, 190)),
        View(Place.Park, Mood.Evening, 1.3f, Friend("duck", -190, Pose.Hold, 1.3f, -400, Racket).Feels(Feeling.Surprised), Pic("shuttlecock", 210, 60, 420).Moves(-160, 330, .3f, .7f).Turns(180, .3f, .7f)),
        View(Place.Beach, Mood.Day, 1.3f, Mesh(60, -400, 820), Friend("panda", -220, Pose.Cheer, 1, -400), Pic("🏐", 220, 230, 250).Moves(-150, 330, .3f, .6f).Moves(330, -300, .9f, .6f)),
        View(Place.Snow, Mood.Evening, 1.3f, Oval(0, -400, 1100, 220, "#D8F5FF", "#8FD3F5"), Friend("mei", 0, Pose.Skate, 1.25f, -390).Feels(Feeling.Happy), Friend("🐧", -640, Pose.Lie, 1, -310).Moves(-330, -400, .3f, 1)),
        View(Place.Garden, Mood.Evening, 1.3f, Pic("🥅", 0, -60, 860), Friend("fox", -60, Pose.Shrug, 1, -400).Feels(Feeling.Surprised), Pic("⚽", 230, -300, 210).Bobs(0, 90, .3f, .3f)),
    ]);
}
