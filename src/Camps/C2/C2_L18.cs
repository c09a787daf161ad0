/*
 * Describes the lesson, paints its own sprites and holds two of its eight parts, V2 and V7. Paint
 * registers the sprites under names which the constants and the word list repeat, and the pictures
 * in all parts ask for them by these names. V2 shows a wall of photos, one for each word and in
 * the order of Words. V7 asks whose shadow is in a tent and afterwards shows three more pictures.
 */
namespace Kestova.Camps;

/// <summary>Grandpa meets his friends in the park, and Fox plays chess.</summary>
public sealed partial class C2_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("In the park with Grandpa", "♟️");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Garden,
        Place.River,
        Place.Park,
        Place.Park,
        Place.Meadow,
        Place.Hills,
        Place.Park,
    ];

    /// <summary>
    /// Eight entries, like Places, and as many as there are V methods. An entry may come twice, so
    /// position counts and not the name.
    /// </summary>
    public override string[] Hosts => ["grandpa", "mei", "jun", "panda", "pip", "owl", "fox", "mei"];

    /// <summary>
    /// Two are emoji, the other two are names of sprites painted below. Paint has those names as
    /// plain text, so rename them in both places.
    /// </summary>
    const string Chess = "chessboard", TheFan = "🪭", Tea = "teacup", TheSwan = "🦢";

    /// <summary>
    /// The five words come back as answers in the quizzes, and V2 has its photos in this order. A
    /// new word needs a photo at the same place there.
    /// </summary>
    public override Word[] Words =>
    [
        new("park", "our park", "This is our park.", "Where do we meet our friends?"),
        new("chess", Chess, "Grandpa likes chess.", "What does Grandpa play?"),
        new("fan", TheFan, "He's hot! He has a fan.", "It's so hot! What do I need?"),
        new("tea", Tea, "<by=mouse>I have tea for Grandpa.", "What is in the cup?"),
        new("swan", TheSwan, "It's a swan.", "Who is white and can swim?"),
    ];

    public override Phrase[] Phrases => ["Do you like chess?", "It's a swan.", "I have tea for Grandpa."];

    /// <summary>
    /// Used wherever she is on water instead of grass; the picture has its own waterline.
    /// </summary>
    const string Swims = "swan on the water";

    /// <summary>
    /// The runtime calls this once when the assembly's code is first used, so the sprites have
    /// their names before a page asks for them. Such a method must be static, without parameters
    /// and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("chessboard", 512, DrawChess);
        Sprite.Paint("teacup", 512, canvas =>
        {
            // The same curve twice, first 54 wide, then 34, leaves an edge of 10 on either side.
            // The cup's body comes afterwards and covers both ends of the handle.
            Drawn.Line(canvas, "M 380 200 C 500 190 490 350 350 350", "#C9D5EA", 54);
            Drawn.Line(canvas, "M 380 200 C 500 190 490 350 350 350", "#FFFFFF", 34);
            Drawn.Fill(canvas, "M 50 140 H 410 C 410 330 340 440 230 440 C 120 440 50 330 50 140 Z", "#FFFFFF", "#C9D5EA");
            Drawn.Line(canvas, "M 66 250 Q 230 300 394 250", "#F2647A", 30);
            Drawn.Fill(canvas, "M 50 140 A 180 44 0 0 1 410 140 A 180 44 0 0 1 50 140 Z", "#E6EDF8", "#D5DFF0");
            // The tea is an oval within the rim, 152 wide from the middle where the rim has 180,
            // so a ring of the cup stays visible.
            Drawn.Fill(canvas, "M 78 144 A 152 30 0 0 1 382 144 A 152 30 0 0 1 78 144 Z", "#D98A3D", "#B8652A");
        });
        // Her belly is below the water, which shows her once more.
        Sprite.Paint(Swims, 512, canvas =>
        {
            // It cuts off the belly along a curve, at 384 on the sides and 412 in the middle. Swan
            // and reflection both use it, so they end along the same line.
            const string above = "M 0 0 H 512 V 384 Q 256 440 0 384 Z";
            // The layer is painted with this as a whole when Restore is called. Where shapes of
            // the reflection overlap, they don't add up to a stronger colour.
            using var pale = new SkiaSharp.SKPaint { Color = SkiaSharp.SKColors.White.WithAlpha(80) };
            canvas.SaveLayer(pale);
            // With the next line this turns y into 812 - y. A point at 406 stays, one at 384 goes
            // down to 428, and whatever was above 300 lands outside the 512 of the canvas.
            canvas.Translate(0, 812);
            canvas.Scale(1, -1);
            Drawn.Part(canvas, TheSwan, above);
            canvas.Restore();
            // Outside the layer and after it, so she is in full colour over her reflection.
            Drawn.Part(canvas, TheSwan, above);
            Drawn.Line(canvas, "M 70 396 Q 256 446 470 392", "#FFFFFFC0", 9);
            Drawn.Line(canvas, "M 20 420 Q 250 486 500 416", "#FFFFFF60", 7);
        });
        // Drawn before whoever sits in the tea.
        Sprite.Paint("teacup front", 512, canvas =>
        {
            // Here the arc runs the other way, along the near edge of the rim, and leaves the
            // opening free. Body and stripe repeat the numbers of "teacup" and must change with
            // them, or the two won't meet.
            Drawn.Fill(canvas, "M 50 140 A 180 44 0 0 0 410 140 C 410 330 340 440 230 440 C 120 440 50 330 50 140 Z", "#FFFFFF", "#C9D5EA");
            Drawn.Line(canvas, "M 66 250 Q 230 300 394 250", "#F2647A", 30);
        });
        // Meadow and sky are larger than the view of 590, and the mask cuts them to its round
        // corners.
        Sprite.Paint("our park", () =>
    [
        Group("view", 0, 0, 590, 590,
            new Mask { Radius = 90 },
            Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
            Oval(0, -330, 1100, 560, "#9BE07F", "#5FB551"),
            Cut("M -90 300 Q -60 120 60 60 Q 130 20 90 -40 L 130 -40 Q 200 30 130 110 Q 80 170 110 300 Z", 10, "#F7E0AE", "#E5C07D"),
            Pic("🌳", -170, 60, 330),
            Pic("🌳", 210, 100, 250),
            Pic("bench", -150, -150, 280)),
    ]);
    }

    /// <summary>
    /// Cup, friend, front of the cup: only this order lets somebody sit inside. Both pictures need
    /// the same place and size to cover each other.
    /// </summary>
    static Node InTheTea(Node who, float x, float y, float size) => AsOne(Pic(Tea, x, y, size).Floating(), who, Pic("teacup front", x, y, size).Floating());

    // It lies flat, and one king is near, the other far away.
    static void DrawChess(SkiaSharp.SKCanvas canvas)
    {
        // Turns a place on the board, 0 to 1 each way, into one on the canvas. Half the width
        // grows from 170 to 246, so the far left corner is at (86, 250) and the near right one at
        // (502, 455), while .5 across stays at 256.
        static (float X, float Y) At(float across, float near)
        {
            var half = 170 + 76 * near;
            return (256 + (across * 2 - 1) * half, 250 + 205 * near);
        }
        // Path text needs a decimal point. In some languages a plain number would be written with
        // a comma and spoil the path.
        static string Corner((float X, float Y) at) => FormattableString.Invariant($"{at.X} {at.Y}");
        // The wood is wider than the squares all round, and the strip from 462 to 494 is its front
        // edge.
        Drawn.Fill(canvas, "M 66 240 H 446 L 510 462 V 494 H 2 V 462 Z", "#C98A50", "#8A5433");
        for (var row = 0; row < 6; row++)
            for (var column = 0; column < 6; column++)
            {
                // The f matters: whole numbers would give 0 for every column up to 5.
                float left = column / 6f, right = (column + 1) / 6f, far = row / 6f, near = (row + 1) / 6f;
                var color = (row + column) % 2 == 0 ? "#FFF6E0" : "#4A4458";
                Drawn.Fill(canvas, $"M {Corner(At(left, far))} L {Corner(At(right, far))} L {Corner(At(right, near))} L {Corner(At(left, near))} Z", color, color);
            }
        // Listed from the far row to the near one, so that a near piece covers the one behind it.
        // Keep new ones in that order.
        foreach (var (column, row, isWhite, isKing) in new[] { (0, 0, false, false), (1, 0, false, false), (2, 0, false, true), (4, 0, false, false),
            (5, 0, false, false), (3, 2, false, false), (1, 3, true, false), (0, 5, true, false), (2, 5, true, false), (3, 5, true, true), (5, 5, true, false) })
        {
            // Middle of the column, but a little nearer than the middle of the row, since this is
            // where the foot stands. The white king, column 3 and row 5, comes to about (296,
            // 441).
            var (x, y) = At((column + .5f) / 6, (row + .6f) / 6);
            // Nearer is larger: .8 in row 0 and 1.15 in row 5. The two kings get 1.32 and about
            // 1.9.
            var size = (isKing ? 1.65f : 1) * (.8f + row * .07f);
            // Shift and scale would pile up from piece to piece without Save and Restore. The
            // shift comes first, as it would be scaled itself otherwise.
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(size);
            var (light, dark) = isWhite ? ("#FFFFFF", "#D9C7A0") : ("#6A6285", "#2B2640");
            // The dark line lies below the body, so just its outer half shows, as an edge.
            Drawn.Line(canvas, "M -25 4 H 25 L 12 -14 L 9 -52 H -9 L -12 -14 Z M 0 -66 l .1 0", isWhite ? "#8A7550" : "#17142A", 9);
            Drawn.Fill(canvas, "M -25 4 H 25 L 12 -14 L 9 -52 H -9 L -12 -14 Z", light, dark);
            // A line only .1 long shows little but its width, and these 36 are the head.
            Drawn.Line(canvas, "M 0 -66 l .1 0", light, 36);
            // Starts at -86, right above the head, which ends at -84.
            if (isKing) Drawn.Line(canvas, "M 0 -86 V -106 M -10 -97 H 10", "#FFC93C", 8);
            canvas.Restore();
        }
    }

    /// <summary>
    /// An entry is a photo, a line and the picture that goes with the line. Most photos wrap their
    /// pieces in Large, while the second pictures use the plain measures of the page, so numbers
    /// can't be carried over from one to the other.
    /// </summary>
    public Node V2() => PhotoWall("fox", Place.Park, Words,
        (View(Place.Park, 1.3f, 280, 60, Large(
            Stretched("scenery/bench", 50, -230, 780, 640),
            Friend("fox", -150, Pose.Sit, .62f, -330).Feels(Feeling.Happy),
            Friend("panda", 50, Pose.Sit, .66f, -330).Feels(Feeling.Laughs),
            Friend("mouse", 240, Pose.Sit, .62f, -300).Feels(Feeling.Happy),
            Near("wildflowers", 400, -390, 330))),
            "Bear is sitting down, too. Oh no!", View(Place.Park, 1.5f, 280, 60,
                Near("bench", 0, -200, 1150), Friend("bear", 0, Pose.Sit, 1.05f, -290).Feels(Feeling.Surprised), Friend("fox", -720, Pose.SitOnTheGround, .95f, -400).FacingRight().Feels(Feeling.Surprised),
                Pic("💫", -720, 190, 190).Comes(.3f), Friend("panda", 680, Pose.SitOnTheGround, .95f, -400).Feels(Feeling.Surprised), Pic("💫", 680, 190, 190).Comes(.5f))),
        // He takes it to bed.
        (View(Place.Bedroom, Mood.Night, 1.4f, 300, 0, Large(
            Friend("grandpa", 70, Pose.Hold, .86f, -400).Feels(Feeling.Content),
            Pic(Chess, 90, -255, 320).Floating())).Bare(),
            "Shh! Grandpa is asleep, and the horse is playing.", View(Place.Bedroom, Mood.Night, 1.3f, 0, 0,
                Friend("grandpa", -260, Pose.SleepInBed, 1.35f, -430), Friend("🐎", 480, Pose.Hold, 1.25f, -430, "♟️"), Pic(Chess, 200, -240, 360)).Bare()),
        // Nobody needs it as much.
        (View(Place.Park, 1.5f, -300, 40, Large(
            Pic("🌞", 310, 60, 190).Wobbles(10, .2f),
            Pic("puddle", 30, -370, 520),
            Pic("⛄", 0, -150, 470),
            Pic(TheFan, 140, -170, 260).Wobbles(18, .2f).Wobbles(18, .9f).Wobbles(18, 1.6f),
            Pic("💧", -130, -80, 70).Moves(-150, -330, .4f, 1))),
            "Brr! Now it's snowing again.", View(Place.Park, Mood.Snow, 1.4f, -300, 40,
                Pic("⛄", -60, -60, 800), Pic(TheFan, 235, -25, 520).Wobbles(18, .2f).Wobbles(18, .9f).Wobbles(18, 1.6f))),
        (View(Place.Garden, 1.5f, 200, 40, Large(
            Friend("mouse", -260, Pose.Push, .8f, -390).AtIt().FacingRight().Feels(Feeling.Effort).Moves(-120, -390, .1f, .9f),
            Pic(Tea, 50, -190, 400).Moves(190, -190, .1f, .9f))),
            "Mouse! That's tea. It isn't your bath!", View(Place.Garden, 1.5f, 200, 40,
                InTheTea(Friend("mouse", -45, Pose.Cheer, 1.15f, -200).Meant().Feels(Feeling.Laughs), 0, -160, 860), Pic("💦", -460, 230, 260).Comes(.3f), Pic("💦", 460, 230, 260).Mirrored().Comes(.6f))),
        (View(Place.River, Mood.Evening, 1.4f, 0, 200, Large(
            Stretched("scenery/sea", 0, -330, 1980, 560).Lit("#F0B8C8"),
            AsOne(Friend("🐥", 190, Pose.Cheer, .4f, -110), Pic(Swims, 80, -110, 500)).At(300, 0).Moves(0, 0, 0, .9f))),
            "One, two, three! Now she's a bus.", View(Place.River, Mood.Evening, 1.4f, 0, 200,
                Stretched("scenery/sea", 0, -430, 1980, 620).Lit("#F0B8C8"), AsOne(Friend("🐥", 30, Pose.Wave, .5f, -150).Floating(),
                    Friend("🐥", 145, Pose.Cheer, .5f, -160).Floating(), Friend("🐥", 260, Pose.Wave, .5f, -150).Floating(), Pic(Swims, 0, -40, 900)).Moves(-130, 0, .3f, 2))));

    /// <summary>
    /// Enlarges first and shifts then: the bench at (50, -230) comes to about (-8, -145).
    /// </summary>
    static Node Large(params IEnumerable<IPiece?> with) => AsOne(with).Sized(1.65f).At(-90, 235);

    // A lamp stands in a tent, and somebody before it. Then one sees who it is.
    public Node V7()
    {
        // The middle of the tent. Its shapes are drawn around 0 and moved here, and whoever is
        // seen inside counts from it, too.
        const float at = 450;
        // The bird is a friend with a pose, the other two are pictures; a name that is neither
        // bird nor fan gives the swan. The box has one size for all.
        static Node Thing(string name, float x, params IReadOnlyList<IPiece?> then) => name == "bird"
            ? Spot(name, x, -215, 320, 420, Friend("🐦", x, Pose.Stand, .92f, NearFeet), then)
            : Spot(name, x, -215, 320, 420, Pic(name == "fan" ? TheFan : TheSwan, x, -225, 415), then);
        // They change places, too.
        static string[] InOrder(string right) => right == "bird" ? ["bird", "swan", "fan"] : right == "swan" ? ["bird", "fan", "swan"] : ["fan", "bird", "swan"];
        // Makes one question. The tent with its shadow is there from the start, and seen holds
        // what takes its place after the right answer.
        QuestionPage Behind(string line, string right, string told, Mood hour, params Node[] seen)
        {
            // The nearer to the lamp, the larger.
            var (shadow, isLarge) = (ShadowOf("☁️", 520), right == "bird");
            // Multiplied and not set, so the scale that ShadowOf gave isn't lost.
            if (isLarge) shadow.Scale *= new Vector2(1.06f, 1.7f);
            // All in one node, so that a single Instead can take away light, tent and shadow
            // together. The shadow is last and lies over the cloth.
            var sheet = AsOne(
                Pic("soft light", at, -60, 1500),
                Cut("M -460 430 L -20 -470 H 20 L 460 430 Z", 16, "#FFF3B8", "#FFC860").At(at, 0),
                // Its door is open.
                Cut("M -480 430 L 0 -490 Q -130 90 -330 430 Z", 12, "#FF9A7A", "#E0604E").At(at, 0),
                Cut("M 480 430 L 0 -490 Q 130 90 330 430 Z", 12, "#FF9A7A", "#E0604E").At(at, 0),
                Stroke("M -470 430 L 0 -490 L 470 430", 34, "#F2705A", "#C94A44").At(at, 0),
                // Under a blanket all look alike.
                shadow.At(at, isLarge ? -130 : -190).Wobbles(7, .3f).Wobbles(7, 1.1f).Wobbles(7, 1.9f));
            // The places are at -770, -450 and -130, left of the tent. They are reckoned before
            // the sorting, which therefore moves nobody: false sorts before true, so the right one
            // is painted last and what it reveals covers the others. The two wrong ones keep their
            // order.
            return new(line, right, View(Place.Hills, hour, 1.3f, 0, 60,
                [sheet, .. InOrder(right).Select((name, i) => name == right
                    ? Thing(name, -770 + i * 320, [new Instead { of = sheet }, .. seen])
                    : Thing(name, -770 + i * 320)).OrderBy(thing => thing.Name == right)]), told);
        }
        // The three pictures in After go with the three questions, in the same order: fan, swan,
        // bird.
        return AskOnPages(Place.Hills, "fox",
            Behind("It opens, and it makes wind. What is it?", "fan", "The fan is for Grandma.", Mood.Evening,
                Friend("grandma", at + 60, Pose.Hold, 1.4f, NearFeet).Feels(Feeling.Content), Pic(TheFan, at + 30, -90, 460).Wobbles(16, .2f).Wobbles(16, 1)),
            // He has held his toy before the lamp.
            Behind("It has a long neck. What is it?", "swan", "It's only me! I'm a swan!", Mood.Night,
                Pic("soft light", at, 0, 1100), Friend("fox", at, Pose.Hold, 1.35f, NearFeet, TheSwan).Feels(Feeling.Laughs)),
            Behind("Peep, peep! It's so big! What is it?", "bird", "Oh! It's our little bird.", Mood.Night,
                Pic("soft light", at, -200, 900), Pic("🔦", at + 250, -270, 400), Friend("🐦", at - 100, Pose.Cheer, 1.05f, NearFeet), Pic("👑", at - 100, 25, 200)))
            .After(
                // Fox blows her hair about.
                ([("fox", "The fan is for Grandma.")], View(Place.Hills, Mood.Evening, 1.4f, -200, 40,
                    Friend("grandma", 360, Pose.SitOnTheGround, 1.35f, -360).Feels(Feeling.Tired).Feels(Feeling.Content, 1.2f).Wobbles(5, 1.4f),
                    Friend("fox", -560, Pose.Beckon, 1.2f, -400).FacingRight().Feels(Feeling.Effort),
                    Pic(TheFan, -290, 30, 480).Wobbles(16, .4f).Wobbles(16, 1.2f).Wobbles(16, 2),
                    Pic("💨", 20, 120, 230).Mirrored().Comes(.8f))),
                ([("fox", "The swan is in the water.")], View(Place.River, Mood.Night, 1.4f, 0, 330,
                    Pic("🌕", -560, 250, 300),
                    Flat("water", 0, -330, 2000, 560, "#3D6FC4"),
                    Pic(Swims, 700, -40, 700).Moves(150, -40, 0, 3),
                    Near("reeds", -790, -270, 640),
                    Near("reeds", 860, -330, 560))),
                ([("fox", "The bird is playing chess.")], View(Place.Park, Mood.Night, 1.7f, 200, 40,
                    Friend("fox", 560, Pose.Head, 1.35f, -480).Feels(Feeling.Effort),
                    NearTable(),
                    Pic(Chess, 60, -50, 560).Floating(),
                    Pic("🐦", -470, -100, 370).Bobs(0, 130, .4f).Bobs(0, 130, 1.3f))));
    }
}
