/*
 * Builds a lesson about the five senses: its words and phrases, a picture story (V1) and three
 * games (V2 to V4), with friends who guess things behind a scarf. Paint runs once when the module
 * loads and registers drawings under the string constants; the rest asks for those pictures by the
 * same strings. Each of V1 to V4 returns a finished tree of nodes. In the games, arrays of tuples
 * hold the content, and parallel lists are derived from them by index, so the order of the entries
 * carries meaning. Nodes that a game's part has to show or hide are put both into the part and
 * into the scene, as the same objects.
 */
namespace Kestova.Camps;

/// <summary>With a scarf over their eyes the friends guess what is in Grandma's kitchen, and the soup really is mud.</summary>
public sealed partial class C11_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My five senses", "👃");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Museum,
        Place.Party,
        Place.LivingRoom,
        Place.Forest,
        Place.Garden,
        Place.Market,
        Place.Hills,
        Place.Park,
    ];

    /// <summary>
    /// Nine names, as many as Places has entries, so a place that is added or taken away there
    /// needs the same change here to keep the lengths equal.
    /// </summary>
    public override string[] Hosts => ["grandma", "owl", "owl", "grandma", "panda", "mouse", "zarir", "bear", "grandma"];

    /// <summary>
    /// The second value is the name of a picture: either an emoji or one of the constants below,
    /// whose drawing Paint registers under the very same string.
    /// </summary>
    public override Word[] Words =>
    [
        new("sense", Sense),
        new("smell", Smell),
        new("touch", Touch),
        new("bitter", Coffee),
        new("smooth", "🥚"),
        new("rough", Rough),
        new("sticky", "🍯"),
        new("blindfold", Blindfold),
    ];

    public override Phrase[] Phrases => [("How does it taste?", "😋"), "It tastes bitter.", ("It feels smooth and smells sweet.", "🌹")];

    public override Phrase[] Tale => ["With a blindfold on, the friends guess what is in Grandma's kitchen.", "\"Mud!\" says Fox.", "It's the soup."];

    /// <summary>
    /// These strings are keys as well as names: Paint registers a drawing under each plain one, and
    /// Pic or a friend's hand asks for it by the same text. SpoonOfMud has no drawing of its own;
    /// it is the spoon's key, a slash and a colour, and the spoon's painter reads that colour.
    /// </summary>
    const string
        Scarf = "scarf over the eyes",
        Tongue = "mouth with its tongue out",
        MudSoup = "soup of mud",
        Coffee = "black coffee",
        EmptyPot = "empty honey pot",
        NoseInARose = "nose in a rose",
        Stubble = "stubble on a chin",
        Foam = "foam on a chin",
        Spoon = "full spoon",
        SpoonOfMud = $"{Spoon}/#6B4229",
        Sense = "sense",
        Smell = "smell",
        Touch = "touch",
        Rough = "rough",
        Blindfold = "blindfolded fox",
        OpenJam = "open jam",
        JamJar = "jar of jam without its lid",
        Carrot = "carrot from the earth",
        Feather = "feather on the ground",
        SnoringBear = "snoring bear";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so nobody has to call
    /// it, and it must stay static, without parameters and reachable in the assembly. It only
    /// registers painters. Inside a canvas y grows downwards from the top left of 512 units, while
    /// in pictures put together from nodes 0, 0 is the middle and y grows upwards.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // A soft cloth that goes round the head; its knot is behind, and one sees its ends.
        Sprite.Paint(Scarf, 512, canvas =>
        {
            // The two loose ends come first, so that the band painted next covers the place where
            // they begin and they seem to come from behind the head.
            Drawn.Fill(canvas, "M 446 289 Q 500 294 508 347 Q 486 340 470 348 Q 462 321 436 307 Z M 440 298 Q 470 327 462 381 Q 440 369 420 375 Q 426 334 418 309 Z", "#E0506A", "#A92C48");
            Drawn.Fill(canvas, "M 54 251 Q 90 215 256 207 Q 424 215 458 251 Q 474 285 456 318 Q 400 338 256 339 Q 112 346 56 330 Q 38 289 54 251 Z", "#FF9AAA", "#E8607A");
            // Darker patches at both ends of the band make it seem to bend away round the head;
            // they repeat the band's outline there, so a change to the band's path has to be made
            // here too.
            Drawn.Fill(canvas, "M 54 251 Q 72 232 112 223 Q 80 281 114 339 Q 74 336 56 330 Q 38 289 54 251 Z M 458 251 Q 440 232 400 223 Q 432 281 400 332 Q 438 327 456 318 Q 474 285 458 251 Z", "#C93A5560", "#A92C4870");
            Drawn.Line(canvas, "M 62 264 Q 250 253 456 265 M 54 297 Q 250 314 458 285 M 120 326 Q 280 329 442 298", "#B8324E58", 8);
            Drawn.Line(canvas, "M 130 232 Q 220 223 330 227", "#FFD3DA90", 12);
        });
        // 👅 hangs from nothing: here is the mouth that it belongs to.
        Sprite.Paint(Tongue, 512, canvas =>
        {
            // From back to front: lips, the dark inside, teeth, and then the tongue, which has to
            // come after the teeth and the lower lip because it hangs over both, down to 480 where
            // the lip ends at 340.
            Drawn.Fill(canvas, "M 20 200 Q 130 90 256 130 Q 382 90 492 200 Q 400 340 256 340 Q 112 340 20 200 Z", "#F2647A", "#C93A55");
            Drawn.Fill(canvas, "M 70 202 Q 256 160 442 202 Q 380 290 256 296 Q 132 290 70 202 Z", "#6B1E33", "#4A1022");
            Drawn.Fill(canvas, "M 110 196 Q 256 170 402 196 Q 380 226 256 226 Q 132 226 110 196 Z", "#FFFFFF", "#E8EDF6");
            Drawn.Fill(canvas, "M 160 262 Q 256 210 352 262 Q 366 470 256 480 Q 146 470 160 262 Z", "#FF9DAE", "#F0667F");
            Drawn.Line(canvas, "M 256 270 V 410", "#D94B68", 10);
        });
        Sprite.Paint(MudSoup, 512, canvas =>
        {
            // The bowl's side comes first and its round opening goes over the upper edge, with
            // both meeting at 14 and 498 on the height of 190.
            Drawn.Fill(canvas, "M 14 190 Q 30 400 176 440 H 336 Q 482 400 498 190 Z", "#FFFFFF", "#CFD8EE");
            Drawn.Fill(canvas, "M 14 190 A 242 92 0 0 1 498 190 A 242 92 0 0 1 14 190 Z", "#6FA4F2", "#4478D0");
            // Soup with radii of 222 and 76 inside a rim of 242 and 92 leaves 20 units of blue at
            // the sides and 16 above and below.
            Drawn.Fill(canvas, "M 34 190 A 222 76 0 0 1 478 190 A 222 76 0 0 1 34 190 Z", "#7E5236", "#5C3822");
            Drawn.Fill(canvas, "M 110 190 A 62 30 0 0 1 234 190 A 62 30 0 0 1 110 190 Z M 276 216 A 54 26 0 0 1 384 216 A 54 26 0 0 1 276 216 Z M 280 156 A 40 18 0 0 1 360 156 A 40 18 0 0 1 280 156 Z", "#C79864", "#A57446");
        });
        // Five pictures in a ring, one for each sense. The mouth is named by its constant and not
        // by an emoji, so this picture depends on the drawing registered above.
        Sprite.Paint(Sense, () =>
        [
            Pic("👁️", 0, 190, 230),
            Pic("👂🏻", 195, 40, 230),
            Pic("✋🏻", 125, -185, 230),
            Pic(Tongue, -125, -185, 220),
            Pic("👃🏻", -195, 40, 230),
        ]);
        // Both go round under the mouth, from cheek to cheek.
        Sprite.Paint(Stubble, 512, canvas => Drawn.Line(canvas, string.Join(' ', OnChin(17, 7, 1.05f, .5f).Where(at => at.Length() < .87f && !IsMouth(at)).Select(at => $"M {274 + at.X * 256:0} {252 + at.Y * 256:0} v 3")), "#6E6470B0", 8));
        // Seven balls in each of three rows, at .76, .84 and .92 of half a head from the middle. Y
        // is turned round here because OnChin counts downwards and nodes count upwards. The
        // remainder of i by 3 gives widths of 84, 98 and 112, so that neighbours differ and the
        // foam looks uneven.
        Sprite.Paint(Foam, () => [.. OnChin(7, 3, .78f, .76f).Select((at, i) => Oval(at.X * 300 + 20, at.Y * -300, 84 + i % 3 * 14, 80 + i % 3 * 14, "#FFFFFF", "#DCE9F8"))]);
        // Its handle is where the hand is when somebody drinks.
        Sprite.Paint(Coffee, 512, canvas =>
        {
            // The handle is painted before the cup, whose side then hides both of its ends, at 140
            // and 160; the cup begins at 116.
            Drawn.Line(canvas, "M 140 236 Q 26 226 38 316 Q 56 386 160 386", "#7E6BC9", 40);
            Drawn.Fill(canvas, "M 116 190 H 452 Q 456 400 376 460 H 192 Q 112 400 116 190 Z", "#B9A8F5", "#8672D2");
            Drawn.Fill(canvas, "M 116 190 A 168 52 0 0 1 452 190 A 168 52 0 0 1 116 190 Z", "#E6DEFF", "#CABDF8");
            Drawn.Fill(canvas, "M 140 192 A 144 38 0 0 1 428 192 A 144 38 0 0 1 140 192 Z", "#5A3320", "#3B1F12");
            Drawn.Line(canvas, "M 412 260 Q 408 340 376 392", "#DCD2FF", 18);
        });
        // Made in the order body, label band, rim, dark hole, drop. The hole shows that nothing is
        // left inside, and the one drop that runs over the rim has to come last or the rim would
        // cover it.
        Sprite.Paint(EmptyPot, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 96 150 H 416 Q 476 250 436 360 Q 410 460 360 486 H 152 Q 102 460 76 360 Q 36 250 96 150 Z", "#C98350", "#935430");
            Drawn.Fill(canvas, "M 60 270 Q 256 310 452 270 Q 456 320 442 350 Q 256 390 70 350 Q 56 320 60 270 Z", "#7A4328", "#65351E");
            Drawn.Fill(canvas, "M 84 130 A 172 62 0 0 1 428 130 A 172 62 0 0 1 84 130 Z", "#E0A06A", "#C98350");
            Drawn.Fill(canvas, "M 112 132 A 144 46 0 0 1 400 132 A 144 46 0 0 1 112 132 Z", "#3A1D10", "#5B3019");
            Drawn.Fill(canvas, "M 318 172 Q 350 170 366 158 Q 372 214 358 238 Q 340 262 326 234 Q 320 206 318 172 Z", "#FFD257", "#F5A623");
        });
        // Its front hides the fingers that are in it.
        Sprite.Paint(OpenJam, 512, canvas =>
        {
            // Only the front of the glass, with an upper edge that sags in the middle. The far
            // side of the rim and the jam seen from above are not here but in JamInside, so that
            // something can stand between the two.
            Drawn.Fill(canvas, "M 76 96 Q 256 150 436 96 V 440 Q 436 490 380 490 H 132 Q 76 490 76 440 Z", "#E24A60", "#A51F36");
            Drawn.Fill(canvas, "M 66 84 Q 256 142 446 84 V 128 Q 256 186 66 128 Z", "#DDF1FA", "#A9CDE0");
            Drawn.Fill(canvas, "M 150 230 H 362 V 420 H 150 Z", "#FFFFFF", "#F3E9E0");
            Drawn.PutAround(canvas, "🍓", 256, 325, 150);
            Drawn.Line(canvas, "M 104 190 V 420", "#FFFFFF70", 16);
        });
        // JamInside goes behind and the front over it, both with the same middle and size, or the
        // rims would not meet. The front's rim is 380 of 512 units wide, which at 520 makes 386,
        // and JamInside takes .742 of 520, also 386.
        Sprite.Paint(JamJar, () => [JamInside(0, 0, 520), Pic(OpenJam, 0, 0, 520)]);
        // The flat dark oval is the feather's shadow; it comes first so that the feather lies over
        // it.
        Sprite.Paint(Feather, () => [Oval(0, -215, 480, 56, "#1F2A4440"), Pic("🪶", 0, -130, 660).Turned(-42)]);
        Sprite.Paint(Carrot, 512, canvas =>
        {
            // The leaves reach down to 150 and the root, painted after them, begins higher than
            // that, so it covers the stalks' ends and no gap shows.
            Drawn.Fill(canvas, "M 240 150 Q 130 130 120 30 Q 200 40 236 110 Q 216 40 256 4 Q 296 40 276 110 Q 312 40 392 30 Q 382 130 272 150 Z", "#7CCB4A", "#4C9A2E");
            Drawn.Fill(canvas, "M 130 190 Q 140 126 256 132 Q 372 126 382 190 Q 380 340 256 508 Q 132 340 130 190 Z", "#FFA24A", "#EC7414");
            Drawn.Line(canvas, "M 150 226 Q 190 244 226 234 M 364 280 Q 320 296 290 284 M 184 330 Q 214 344 244 336", "#D9610A", 10);
        });
        // One drawing for whatever is on the spoon: this painter also gets what follows the slash
        // in the picture's name. "full spoon/#6B4229" holds mud, and the same spoon with #D93A4F
        // holds the medicine in V3.
        Sprite.Paint(Spoon, 512, (canvas, about) =>
        {
            // The colour has to be the first value after the slash, and it is read before anything
            // is painted.
            Color full = about[0];
            Drawn.Line(canvas, "M 256 250 V 490", "#8F9DB8", 38);
            Drawn.Fill(canvas, "M 176 130 A 80 112 0 0 1 336 130 A 80 112 0 0 1 176 130 Z", "#E3E9F3", "#A9B6CB");
            // Lighter above and darker below are worked out from the one colour given, so a new
            // filling needs no second colour. Its radii of 60 and 88 inside 80 and 112 leave the
            // metal edge in sight.
            Drawn.Fill(canvas, "M 196 130 A 60 88 0 0 1 316 130 A 60 88 0 0 1 196 130 Z", full.Lighter(.1f), full.Darker(.15f));
        });
        // Whose nose it is comes from the word after the key: "nose in a rose fox" calls this with
        // "fox". With no name there is nobody to draw and it gives null. The rose follows the
        // friend in the list, so it lies over the nose.
        Sprite.Paint(NoseInARose, 1024, who => who == "" ? null : Group("", 0, 0, 600, 600, Friend(who, -150, Pose.Bow, .95f, -290).FacingRight(), Pic("🌹", 150, -122, 336)));
        Sprite.Paint(Smell, () => [Pic($"{NoseInARose} fox", 0, 0, 600)]);
        // The mouse stands left and is turned right, so that her pointing hand goes towards the
        // snail and the stone.
        Sprite.Paint(Touch, 1024, () => Group("", 0, 0, 600, 600,
            Pic("🪨", 160, -190, 300), Friend("🐌", 150, Pose.Cheer, .55f, -80).FacingRight(), Friend("mouse", -118, Pose.Point, 1.1f, -290).FacingRight()));
        // Grandpa gets his stubble from the same helper as in the story, and the panda is added
        // after him, so the pointing hand is in front of the chin.
        Sprite.Paint(Rough, () => [Unshaven(Friend("grandpa", 130, Pose.Stand, 1.2f, -480)), Friend("panda", -190, Pose.Point, .9f, -430).FacingRight()]);
        // The fox is much larger than the square and has its feet at -620, far below the lower
        // edge at -300. The mask cuts that away, which leaves a portrait of the head with the
        // scarf.
        Sprite.Paint(Blindfold, 1024, () => Group("", 0, 0, 600, 600, new Mask(), Guesser("fox", 0, Pose.Cheer, 1.5f, -620)));
        Sprite.Paint(SnoringBear, 1024, () => Group("", 0, 0, 600, 600, Friend("bear", 0, Pose.SleepInBed, .64f, -190).Feels(Feeling.Sings)));
    }

    // In half heads, from the middle of the face.
    static IEnumerable<Vector2> OnChin(int across, int down, float side, float top) => Enumerable.Range(0, across * down).Select(i =>
    {
        // Column and row of point i become an angle and a distance. Odd rows are moved by half a
        // column, and dividing by across - .5 keeps both kinds within -side and side. With 7
        // across and side .78, an even row runs from -.78 to .66 and an odd one from -.66 to .78.
        // The distance goes evenly from top in the first row to .92 in the last, so down must be
        // at least 2, or it would divide by zero.
        var (turn, far) = (((i % across + i / across % 2 * .5f) / (across - .5f) * 2 - 1) * side, top + i / across * (.92f - top) / (down - 1));
        // Sine goes to X and cosine to Y, so angle 0 is straight down from the middle of the face
        // and both cheeks lie at equal angles to either side. Angle 0 at .5 gives (0, .5), which
        // the stubble paints at 274, 380.
        return new Vector2(MathF.Sin(turn), MathF.Cos(turn)) * far;
    });

    /// <summary>
    /// An ellipse round (-.24, .54) with radii .34 and .2; dividing by the radii makes it a circle
    /// of radius 1, so one length is enough to test. (0, .5) becomes about (.71, -.2), length .73,
    /// and is mouth, while (.2, .5) has a length of about 1.3 and is not. The stubble leaves out
    /// points inside. The middle is left of the face's because friends look left until they are
    /// turned.
    /// </summary>
    static bool IsMouth(Vector2 at) => ((at - new Vector2(-.24f, .54f)) / new Vector2(.34f, .2f)).Length() < 1;

    /// <summary>
    /// Hands back the friend with the stubble on, so more calls can follow it. The foam in V1 is
    /// put on with the same 0 and 1, which is why it covers the places where the stubble was.
    /// </summary>
    static Node Unshaven(Node grandpa) => grandpa.Behind(Pic(Stubble, 0, 0, 100), 0, 1);

    // What one sees of it from above.
    static Node JamInside(float x, float y, float size) => AsOne(
        Oval(x, y + size * .335f, size * .742f, size * .112f, "#DDF1FA", "#A9CDE0"), Oval(x, y + size * .32f, size * .673f, size * .085f, "#E24A60", "#A51F36"));

    // Whoever guesses sees nothing.
    static Node Guesser(string who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Blind(Friend(who, x, pose, size, y, holds));

    /// <summary>
    /// The scarf is fastened to the friend's own node, so whoever uses Guesser can still add a
    /// feeling or turn the friend round afterwards, and need not place the scarf for each pose or
    /// size.
    /// </summary>
    static Node Blind(Node friend) => friend.Behind(Pic(Scarf, 0, 0, 100), -.03f, 1.06f);

    // The garden is seen through it.
    static Node GardenDoor(float x) => AsOne(
        Box(x, -20, 560, 820, 16, "#FFF3DC", "#E3C9A0"),
        Group("garden", x, -55, 490, 750, new Mask(), Landscape(Place.Garden, .9f, 200, 60)),
        Box(x + 300, -40, 80, 880, 10, "#E0A06A", "#B9744A"), Oval(x + 284, -60, 26, 34, "#FFD257", "#E0A030"));

    // Each guess has a corner of the kitchen to itself.
    static Node Corner(float x, params IEnumerable<IPiece?> with) => View(Place.Kitchen, Mood.Day, 1.6f, x, 60, with);

    /// <summary>
    /// Each page pairs its spoken lines with its picture, and within a picture later pieces cover
    /// earlier ones: a table comes after whoever sits behind it, a bowl after the table. A wrong
    /// guess is cleared up on the same page or the next, as with the stubble and then the foam. The
    /// egg leaves and the chick comes at the same 1.2, so change both together. Fox is a Guesser
    /// until the last page and a plain Friend there, where the footprints and Grandpa's carrots
    /// explain the mud.
    /// </summary>
    public Node V1() => Story(
        ([("grandma happy", "Put on the blindfold, and guess what's in my kitchen!")],
            Page(Place.Kitchen,
                Guesser("fox", 640, Pose.Cheer, 1, -260),
                Guesser("panda", 240, Pose.Stand, 1.05f, -310),
                Friend("grandma", -420, Pose.Hold, 1.35f, -430, holds: Scarf))),
        ([("pip surprised", "It feels smooth. An egg! … It says hello.")],
            Corner(0,
                Guesser("pip", -330, Pose.Point, 1.9f, -640).FacingRight(),
                Laid(-240, "#A9D3EA"),
                Pic("🥚", 260, 15, 500).Leaves(1.2f),
                Pic("🐣", 260, 50, 580).Comes(1.2f))),
        ([("panda", "Mine is rough. It's a stone!")],
            Corner(560, Unshaven(Friend("grandpa", -330, Pose.Stand, 1.9f, -700)), Guesser("panda", 330, Pose.Point, 1.6f, -640))),
        ([("grandpa laughs", "That's my chin. I must shave.")],
            Corner(560,
                Friend("panda", 620, Pose.Laugh, 1.1f),
                Friend("grandpa", -220, Pose.Eat, 2, -700, "🪒").Feels(Feeling.Happy).Behind(Pic(Foam, 0, 0, 100), 0, 1))),
        ([("rabbit happy", "It smells sweet. It's a rose!"), ("mum laughs", "That's my soap!")],
            Corner(-560,
                Friend("mum", 680, Pose.Laugh, 1.25f, -440),
                Guesser("rabbit", -300, Pose.Eat, 1.6f, -560, holds: "rose-soap").FacingRight(),
                Laid(-260, "#FFC9D6"),
                Pic("🫧", 250, 60, 260), Pic("🫧", 130, 300, 200))),
        ([("bear happy", "It's sticky. It's good. It's empty.")],
            Page(Place.Kitchen,
                Cupboard(560, -330, EmptyPot, EmptyPot, EmptyPot, EmptyPot, EmptyPot, EmptyPot).Opened(),
                Guesser("bear", -260, Pose.Hold, 1.75f, -560, holds: EmptyPot),
                Pic(EmptyPot, 200, -330, 260).Turned(-95))),
        ([("dad", "How does it taste?"), ("mouse yucky", "Ugh, it tastes bitter! It's coffee!")],
            Corner(-200,
                Friend("dad", 600, Pose.Shoulders, 1.3f, -560).Feels(Feeling.Surprised),
                Guesser("mouse", -220, Pose.Drink, 2.4f, -670, holds: Coffee),
                Laid(-230, "#FFE08A"))),
        ([("grandma", "And now you, Fox. Open your mouth!")],
            Corner(-560, Guesser("fox", 420, Pose.Cheer, 1.4f, -430).Feels(Feeling.Surprised), Friend("grandma", -320, Pose.Hold, 1.55f, -560, holds: MudSoup))),
        ([("fox", "Mud! Warm, brown mud!")],
            Corner(-560,
                Friend("grandma", -660, Pose.Stand, 1.35f, -560).Feels(Feeling.Surprised),
                Guesser("fox", 430, Pose.Drink, 1.8f, -640, holds: SpoonOfMud),
                Laid(-260, "#C9B6F2"),
                Pic(MudSoup, -220, -115, 480))),
        ([("grandma angry", "That, my dear, is my soup.")],
            Corner(300,
                Friend("panda", 810, Pose.Mouth, .85f, -240).Feels(Feeling.Scared),
                Friend("rabbit", 530, Pose.Mouth, .95f, -260).Feels(Feeling.Scared),
                Guesser("fox", 210, Pose.Stand, 1.15f),
                Friend("grandma", -340, Pose.Shoulders, 1.9f, -800))),
        ([("fox worried", "It's … the best mud in the world?")],
            Corner(0,
                Friend("grandma", -640, Pose.Shoulders, 1.1f).Feels(Feeling.Angry),
                Guesser("fox", 160, Pose.Shoulders, 1.5f, -470),
                Pic("💦", 400, 330, 200))),
        ([("grandma surprised", "Oh! It is mud!")],
            Page(Place.Kitchen,
                GardenDoor(560),
                Box(560, -430, 600, 76, 14, "#D9C3A5", "#A98D6B"),
                Friend("fox", 230, Pose.Cheer, .92f, -320),
                Friend("grandpa", 560, Pose.Hold, 1.2f, -400, holds: Carrot).Dressed(trousers: "#7A5038", shoes: "#5E3B27", hands: "#7A5038").Feels(Feeling.Shy),
                Footprint(410, -485), Footprint(280, -495), Footprint(240, -415), Footprint(130, -400),
                // His carrots went into it as they were.
                Box(-70, -340, 330, 200, 16, "#E0A06A", "#B9744A"), Pic(Carrot, -120, -60, 200).Turned(24), Pic(Carrot, -10, -70, 200).Turned(-20), Pic(MudSoup, -70, -150, 300),
                Friend("grandma", -570, Pose.Drink, 1.55f, -570, holds: SpoonOfMud).Feels(Feeling.Surprised))));

    /// <summary>
    /// The sole lies left and the smaller heel right, so the foot points left. On the last page the
    /// prints go that way, from Grandpa at 560 towards the soup at -70, in the brown that is also
    /// on the spoon.
    /// </summary>
    static Node Footprint(float x, float y) => AsOne(Oval(x - 14, y, 84, 40, "#6B4229"), Oval(x + 48, y + 2, 34, 32, "#6B4229"));

    /// <summary>
    /// The first five lines tell of one sense each, the next five ask for one. An Answer has to be
    /// spelled like a Name in senses, because that name is also the name of the button. Seen is the
    /// picture during a line, and Then the one that goes with the reply. The lists for the part,
    /// the spoken lines and the pictures are all derived from told and asked in that order, so a
    /// new entry there reaches them all.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture)[] senses = [("eye", "👁️"), ("ear", "👂🏻"), ("nose", "👃🏻"), ("tongue", Tongue), ("hand", "✋🏻")];
        (string Who, string Line, Node[] Seen)[] told =
        [
            ("owl", "With this sense I can see you even at night.", At(Place.Forest, Mood.Night, Glowing("🌕", 190, 320, 260), Friend("mouse", 530, Pose.Cheer, 1.4f, -380).Feels(Feeling.Surprised), Near("oak", 790, 1190, 3600), Friend("owl", -230, Pose.Point, 1.65f, -420).FacingRight())),
            ("rabbit happy", "With mine I can hear a carrot grow.",
                At(Place.Garden, Mood.Day, Friend("rabbit", -230, Pose.Listen, 1.5f, -410).FacingRight(), Sound(420, 130, -1, 1.3f), Pic("🕳️", 520, -270, 620),
                    // Only its top comes out of the earth.
                    Group("growing", 520, -62, 700, 700, new Mask(), Pic(Carrot, 0, -430, 560).Moves(0, -150, .2f, 1.6f)), Pic("rim of a hole", 520, -270, 620))),
            ("fox hungry", "My nose finds lunch behind two houses.",
                At(Place.Meadow, Mood.Day, Box(770, -300, 330, 200, 16, "#E0A06A", "#B9744A"), Pic("whole-pizza", 770, -60, 300), Pic("🏠", 420, -50, 600), Pic("🏠", 80, -80, 620),
                    Friend("fox", -370, Pose.Nose, 1.45f, -420).FacingRight(),
                    // It goes over both roofs.
                    AsOne(new[] { 0, 1, 2 }.Select(i => Stroke("M 770 -110 Q 800 -290 660 -330 Q 550 -350 450 -300 Q 340 -250 230 -310 Q 100 -360 0 -300 Q -80 -250 -130 -190 Q -170 -130 -258 -118", 16, "#FFFFFFE8").At(0, i * 26 - 30))))),
            ("bear yummy", "My tongue says sweet, sour, salty or bitter.",
                At(Place.Kitchen, Mood.Day,
                [
                    Friend("bear", -220, Pose.Eat, 1.6f, -560, "🍭"),
                    Laid(-210, "#F7C58F"),
                    .. new[] { "🍋", "🧂", Coffee }.Select((taste, i) => Pic(taste, 230 + i * 280, -90, 280).Comes(.6f + i * .5f)),
                ])),
            ("mouse scared", "I touch things in the dark. Soft … warm … cat!",
                InTheDark(Place.LivingRoom, Friend("🐈", 440, Pose.Sleep, 2.1f, -370), Friend("mouse", -200, Pose.Point, 1.7f, -400).FacingRight())),
        ];
        (string Line, string Answer, Node[] Seen, string Reply, Node[] Then)[] asked =
        [
            ("The door is shut. Which sense finds the pizza?", "nose",
                At(Place.Room, Mood.Evening, Pic("🚪", 680, 90, 800), Friend("fox", -260, Pose.Think, 1.6f, -470).FacingRight(), Thinks("whole-pizza", 250, 330, 380)),
                "Smell! It finds every pizza.", At(Place.Room, Mood.Evening, Friend("fox", 60, Pose.Hold, 1.6f, -430, "whole-pizza").Feels(Feeling.Yummy))),
            ("The lemon is yellow. But who says \"sour\"?", "tongue",
                At(Place.Market, Mood.Day, Friend("panda", 0, Pose.Hold, 1.6f, -520, "🍋")),
                "The tongue! It likes sweet things better.", At(Place.Market, Mood.Day, Friend("panda", -60, Pose.Eat, 1.6f, -430, "🍭").Feels(Feeling.Yummy), Pic("🍋", 560, -200, 460).Turns(140, .2f, 1).Moves(1300, -200, .2f, 1.4f))),
            ("It's too dark to see. How does Mouse find the door?", "hand",
                At(Place.Bedroom, Mood.Night, Flat("dark", 0, 0, 2400, 1400, "#070A24F4", 0), Stroke("M 420 500 V -430 H 800 V 500 M 480 -30 A 16 16 0 1 0 481 -30", 10, "#8088C890"),
                    Friend("mouse", -200, Pose.Stand, 1.7f, -340).FacingRight().Feels(Feeling.Worried)),
                "With her hand! And it has found some cheese.", At(Place.Bedroom, Mood.Day, Cupboard(560, -330, "🧀", "🧀", "🧀", "🧀", "🧀", "🧀").Opened(), Friend("mouse", -60, Pose.Hold, 1.6f, -400, "🧀").Feels(Feeling.Happy))),
            ("The phone is ringing in another room. Which sense tells Jun?", "ear",
                At(Place.LivingRoom, Mood.Day, Friend("jun", 0, Pose.Read, 1.4f, -430)),
                "Hearing! Hello, Grandma.", At(Place.Kitchen, Mood.Evening, Friend("jun", -160, Pose.Phone, 1.6f, -430, "📞").Feels(Feeling.Laughs), Thinks(Doing("grandma", Pose.Phone, "📞"), 480, 130, 860))),
            ("Which sense needs light?", "eye",
                At(Place.CampSite, Mood.Night, Glow(480, 60, 1100), Beam(326, 55, 700), Friend("owl", 620, Pose.Stand, 1.3f, -330), Friend("pip", -60, Pose.Hold, 1.6f, -370, "🔦").FacingRight()),
                "Seeing! But that's too much light for me.", At(Place.CampSite, Mood.Night, Glow(480, 60, 1300), Beam(169, 55, 860), Friend("owl", 480, Pose.Stand, 1.6f, -420).PutsOn("🕶️"), Friend("pip", -200, Pose.Hold, 1.4f, -400, "🔦").FacingRight())),
        ];
        var part = new C11_L14_V2
        {
            introSectionCount = told.Length - 1,
            answerList = [.. asked.Select(a => a.Answer)],
            rightAudio = "fx:right",
            replies = [.. asked.Select(a => "owl".Asks(a.Reply, ""))],
            then = [.. asked.Select(a => Later(AsOne(a.Then)))],
        };
        // Told lines first, then questions, all of these by the owl. Shots.ByLine below gets its
        // pictures in the same order, and if one list were changed alone, lines and pictures would
        // no longer belong together.
        Tell(part, [.. told.Select(t => (t.Who, t.Line)), .. asked.Select(a => ("owl", a.Line))]);
        // Each button takes its sense's name, has a clear shape over its whole 240 square, and
        // calls the part, which is why the part is made first. The yellow disc named "right" is
        // 272 wide behind a medal of 232, so when it is shown a ring of 20 looks out all round.
        // The medal swells to 1.12 and goes back to 1.
        part.m_TabList = [.. senses.Select(sense => Group(sense.Name, 0, 0, 240, 240,
            new Shape { Color = Color.Clear },
            Later("right", Oval(0, 0, 272, 272, "#FFE27A", "#FFC93C")),
            Medal(sense.Picture, 0, 0, 232).Grows(1.12f, .2f, .3f).Grows(1, .6f, .3f),
            WrongSign(150)).Calls(part.buttonCallBack))];
        // A node without size or picture that only marks a place. The part holds it and the scene
        // below gets the same one, so both speak of one object.
        part.pos = Group("near", 0, 0, 0, 0);
        // The braces after With add to the room's list and do not replace it. Their order is the
        // order of drawing: the picture of the line, over it the picture of a reply, and the
        // buttons on top of both. Questions get a ledge at the end of their picture, and the told
        // lines, which have no buttons to lay down, get none. part.then and part.m_TabList must be
        // filled before this, since their nodes are taken here.
        var room = new Node("room")
        {
            With =
            {
                new Mask(),
                Shots.ByLine(0, [.. told.Select(t => t.Seen), .. asked.Select(a => a.Seen.Append(Ledge()).ToArray())]),
                AsOne(part.then),
                Group("tabs", 0, 0, 0, 0, part.m_TabList),
            },
        }.Fill();
        // It is small at first, and as large as the stage when one has come near.
        room.Zoom = 1 / (1 + C11_L14_V2.Near);
        // The museum in the evening is only what surrounds the room; the pictures inside bring
        // their own place and hour through At.
        return On(Place.Museum, Scene(part, room, part.pos)).In(Mood.Evening);

        // Puts the landscape before the rest, so it lies behind everything that is handed in.
        static Node[] At(Place place, Mood hour, params IEnumerable<Node> seen) => [Landscape(new(place, hour), 1.3f, 0, 60), .. seen];

        // The dark sheet goes in after the landscape and before the friends, so it dims the room
        // but not them, and one can still see who touches whom.
        static Node[] InTheDark(Place place, params IEnumerable<Node> seen) => At(place, Mood.Night, [Flat("dark", 0, 0, 2400, 1400, "#0B1036A8", 0), .. seen]);

        // From a torch up to somebody's eyes.
        static Node Beam(float x, float y, float far) => Pic("torchlight", x + far * .43f, y + far * .25f, far).Turned(30);

        // The answers lie on it.
        static Node Ledge() => Laid(-172, "#B7A6F0");
    }

    /// <summary>
    /// The picture takes .78 of the disc, so a medal of 232 holds one of about 181 and its corners
    /// keep clear of the golden edge.
    /// </summary>
    static Node Medal(Sprite picture, float x, float y, float size) =>
        AsOne(Oval(x, y, size, size, "#FFFDF5", "#F3E3C0").Edged(9, "#F2C14E"), Pic(picture, x, y, size * .78f));

    // Seen from near, in a golden ring.
    static Node Round(float x, float y, float size, params IEnumerable<IPiece?> seen) => AsOne(Oval(x, y, size, size, "#F2C14E", "#D99A2B"),
        Group("face", x, y, size - 30, size - 30, [new Mask { Radius = size / 2 - 15 }, Oval(0, 0, size, size, "#FFFDF5", "#FFE9B8"), .. seen]));

    // Ears in shares of a friend's height, the one behind first, their size, and how high the head reaches.
    static readonly Dictionary<string, (Vector2[] Ears, Vector2 Size, float Top)> Heads = new()
    {
        ["bear"] = ([new(.158f, .875f), new(-.16f, .875f)], new(.17f, .17f), .97f),
        ["panda"] = ([new(.158f, .875f), new(-.16f, .875f)], new(.17f, .17f), .97f),
        ["rabbit"] = ([new(.122f, 1.05f), new(-.1f, 1.015f)], new(.15f, .35f), 1.21f),
        ["mouse"] = ([new(.202f, .892f), new(-.178f, .88f)], new(.27f, .27f), 1.03f),
        ["fox"] = ([new(.138f, .912f), new(-.146f, .9f)], new(.17f, .23f), 1.03f),
        ["zarir"] = ([new(.138f, .912f), new(-.146f, .9f)], new(.17f, .23f), 1.03f),
    };

    // What else is on everybody, as shares of the height.
    static (string Sense, Vector2 At, Vector2 Size)[] SensesOf(string who, int way = 0)
    {
        // Only friends listed in Heads can be asked about; another name throws here. The height of
        // the head is not needed for the places, so it is dropped.
        var (ears, size, _) = Heads[who];
        // Eight places, in the same order for everybody: V3 makes its slots once, from the bear's
        // list, and then moves them to the places of whoever is asked, matching them by index.
        // Both ears and both hands count, so either is right. When a friend waves, Left and Right
        // are equal and both hand places lie on the raised hand. X is measured from the middle of
        // a friend who looks left, Y from the feet.
        return
        [
            ("tongue", new(-.091f, .579f), new(.155f, .115f)),
            ("eye", new(-.161f, .715f), new(.095f, .155f)),
            ("eye", new(.011f, .72f), new(.12f, .155f)),
            ("nose", new(-.094f, .66f), new(.09f, .07f)),
            ("ear", ears[0], size),
            ("ear", ears[1], size),
            ("hand", Asking[way].Right, new(.185f, .185f)),
            ("hand", Asking[way].Left, new(.185f, .185f)),
        ];
    }

    // How they ask, how much of them is hidden, and where their hands are then.
    static readonly (Pose Pose, float Hidden, Feeling Feels, Vector2 Left, Vector2 Right)[] Asking =
    [
        (Pose.Shrug, .46f, Feeling.Happy, new(-.315f, .57f), new(.315f, .57f)),
        (Pose.Wave, .3f, Feeling.Happy, new(-.3f, .74f), new(-.3f, .74f)),
        (Pose.Shrug, .3f, Feeling.Surprised, new(-.315f, .57f), new(.315f, .57f)),
        (Pose.Wave, .46f, Feeling.Happy, new(-.3f, .74f), new(-.3f, .74f)),
        (Pose.Refuse, .25f, Feeling.Surprised, new(-.29f, .58f), new(.2f, .31f)),
    ];

    /// <summary>
    /// Builds a friend so large that only the upper part shows above edge; what is drawn in front
    /// has to hide the rest. The row of Asking gives the pose, and in each row the hands are higher
    /// than Hidden, so they stay in sight as places to drop something on. There are five rows, so
    /// way goes from 0 to 4.
    /// </summary>
    static Node FaceOf(string who, int way, int side, float x, float edge)
    {
        var (pose, hidden, feels, _, _) = Asking[way];
        // The share between Hidden and Top has to fill 780 units, whoever it is. For the bear in
        // way 0 that is .97 - .46 = .51, so the whole bear is about 1529 high. Hidden must stay
        // below Top.
        var tall = 780 / (Heads[who].Top - hidden);
        // Friend takes a size and not a height, so a second one is made just to measure and divide
        // by. The feet go below edge by the hidden share: for that bear with edge -340 they are at
        // about -1043, and the head then ends at 440, which is 780 above the edge.
        var friend = Friend(who, x, pose, tall / Friend(who, 0).Height, edge - hidden * tall).Feels(feels);
        // Friends look left unless they are turned. V3 puts the friend on the side opposite the
        // thing, so with the thing on the right the friend has to look right to face it.
        return side > 0 ? friend.FacingRight() : friend;
    }

    // Three arcs that go to the right, or with -1 to the left.
    static Node Sound(float x, float y, int side = 1, float size = 1) =>
        Group("sound", x, y, 0, 0, new[] { 70, 130, 190 }.Select(far => Stroke($"M {side * far * size:0} {far * size * -.55f:0} Q {side * far * size * 1.4f:0} 0 {side * far * size:0} {far * size * .55f:0}", 18, Color.Orange)));

    // What a nose finds rises in waves.
    static Node Scent(float x, float y, Color color) =>
        Group("scent", x, y, 0, 0, new[] { -80, 0, 80 }.Select(aside => Stroke($"M {aside} 0 q 36 -45 0 -90 q -36 -45 0 -90", 15, color)));

    /// <summary>
    /// Either number may be 0 when only the other movement is wanted: the bell takes 14 and 0, the
    /// rainbow 0 and .04. The group has no size, so the things in it are placed round its middle.
    /// </summary>
    static Node Restless(float angle, float swell, params IEnumerable<IPiece?> things) => Group("restless", 0, 0, 0, 0, [new Restless { Angle = angle, Swell = swell }, .. things]);

    // A table with a dotted cloth, on which one looks down a little.
    static Node Laid(float y, Color cloth) => AsOne([TableEdge(y, cloth), .. new[] { 0, 1, 2, 3 }.SelectMany(row =>
        SideBySide(11, 170 + row * 22).Select(x => Oval(x + row % 2 * 90, y - 55 - row * 74 - row * row * 6, 44 + row * 10, 18 + row * 6, "#FFFFFF70")))]);

    // A thing to drag that lies there itself.
    static Node Thing<T>(string name, Node looks, int number, float x, float y, float size) where T : Item, new() => Group(name, x, y, size, size,
        new Shape { Color = Color.Clear },
        new T { itemType = (Item.ItemType)(number + 1) },
        looks,
        WrongSign(size * .6f));

    // Before those who are asked: a hill, snow or a blanket from one side to the other.
    static Node Mound(Color color) => Oval(0, -1025, 6000, 1400, color.Lighter(.12f), color.Darker(.1f)).Edged(14, color.Darker(.12f));

    /// <summary>
    /// Two rounds of the same game: first the owl asks about five things at the party, then the
    /// panda about five others. In each round the things must stand in the order taste, hearing,
    /// sight, smell, touch, because Stage numbers them by their place in the list and compares that
    /// number with the sense's.
    /// </summary>
    public Node V3()
    {
        // The text is written twice, once to be shown and once to be spoken, so a change has to be
        // made in both. The same goes for the second round.
        var first = new C11_L14_V3_Next { RightText = "Five things, five senses!", rightAudio = Spoken("Five things, five senses!") };
        var second = new C11_L14_V3
        {
            RightText = "Well done! Now my five senses need a rest.",
            rightAudio = Spoken("Well done! Now my five senses need a rest."),
        };
        // The first round starts with its thing on the left (-1) and the second on the right (1).
        // Each entry says who is asked, what the thing looks like and how high it lies, the
        // question, the answer and its word, the place, what stands before the friend, and the
        // picture of the trying.
        return InStages(
            Stage(first, -1, Place.Party, "owl",
                [
                    Landscape(Place.Garden, 1.3f, 0, 90), Rainbow(-520, 0, 560), Friend("mouse", -740, Pose.PointUp, 1.3f, -400).FacingRight().Feels(Feeling.Surprised),
                    Friend("rabbit", -370, Pose.Ears, .9f, -400).Feels(Feeling.Scared), Box(-185, 480, 14, 200, 5, "#B97F4B"), Pic("🔔", -185, 300, 250).Wobbles(14, .1f).Wobbles(14, .9f),
                    Friend("fox", 10, Pose.Eat, .95f, -400, "🌹").Feels(Feeling.Content), Friend("bear", 390, Pose.Eat, .95f, -400, "🍋").Feels(Feeling.Sour), Friend("panda", 760, Pose.Hold, 1, -400, "🧊").Feels(Feeling.Scared).Trembles(),
                ],
                ("bear", "lemon", Restless(5, .03f, Pic("🍋", 0, 0, 400), Pic("💦", 190, 150, 150)), -90, "Is the lemon sour? Which sense can tell?", "I can taste the lemon. It's sour!",
                    "sour", Place.Kitchen, Mood.Day, Laid(-340, "#FFB9C8"), [Tries("bear", -120, Pose.Eat, Feeling.Sour, "🍋")]),
                ("rabbit", "bell", Restless(14, 0, Pic("🔔", 0, 0, 360)), -90, "Is the bell loud?", "I can hear the bell. It's loud!",
                    "loud", Place.SchoolYard, Mood.Day, Wall(), [Tries("rabbit", -380, Pose.Ears, Feeling.Scared),
                        Group("rope", 180, 560, 0, 0, Box(0, -170, 18, 340, 6, "#B97F4B"), Pic("🔔", 0, -560, 560).Floating()).Wobbles(12, .1f).Wobbles(12, .9f)]),
                ("mouse", "rainbow", Restless(0, .04f, Rainbow(0, -130, 230), Pic("☁️", -190, -130, 190), Pic("☁️", 190, -130, 190)), 170, "Is the rainbow colourful?", "I can see the rainbow. It's colourful!",
                    "colourful", Place.Hills, Mood.Day, Mound("#8CCB5E"), [Rainbow(200, -220, 640), Tries("mouse", -560, Pose.Point, Feeling.None).FacingRight().Feels(Feeling.Surprised, .3f)]),
                ("fox", "rose", Restless(6, 0, Pic("🌹", 0, 0, 400)), -90, "Does the rose smell sweet?", "I can smell the rose. It's sweet!",
                    "sweet", Place.Garden, Mood.Evening, AsOne(SideBySide(5, 460).Select(x => Near("bush", x, -480 + MathF.Abs(x) * .1f, 700))), [Pic($"{NoseInARose} fox", -130, 20, 940)]),
                ("panda", "ice", AsOne(Restless(3, 0, Pic("🧊", 0, 0, 380)), Pic("❄️", -170, 260, 130), Pic("❄️", 160, 280, 160)), -90, "Is the ice cold?", "I can feel the ice. It's cold!",
                    "cold", Place.Snow, Mood.Day, Mound("#CFE0F8"), [Tries("panda", -120, Pose.Hold, Feeling.Scared, "🧊").Trembles(), Pic("❄️", -620, 60, 260), Pic("❄️", 440, -60, 330)])),
            Stage(second, 1, Place.Garden, "panda",
                [Landscape(new(Place.Bedroom, Mood.Night), 1.6f, 0, 90), Friend("panda", 0, Pose.SleepInBed, 1.7f, -400)],
                ("zarir", "medicine", Restless(3, .02f, Pic("medicine-bottle", 0, 0, 400)), -90, "Is the medicine bitter? Which sense can tell?", "I can taste the medicine. It's bitter!",
                    "bitter", Place.Bedroom, Mood.Day, Laid(-340, "#B5DDB0"), [Tries("zarir", -120, Pose.Drink, Feeling.Yucky, $"{Spoon}/#D93A4F")]),
                ("mouse", "snoring bear", Restless(2, .03f, Round(0, 0, 400, Pic(SnoringBear, 104, 132, 1040))), 40, "Is Bear noisy in bed?", "I can hear Bear. He's noisy!",
                    "noisy", Place.Bedroom, Mood.Night, Mound("#8E7BE6"), [Pic(SnoringBear, 330, -90, 1000), Tries("mouse", -480, Pose.Ears, Feeling.Angry), Sound(60, 60, -1, 1.4f)]),
                ("bear", "star", Restless(0, .06f, Shining(0, 0, 300)), 190, "Is the star bright?", "I can see the star. It's bright!",
                    "bright", Place.Hills, Mood.Night, Mound("#3E6E5A"), [Shining(60, 130, 400), Tries("bear", -480, Pose.PointUp, Feeling.Surprised).FacingRight()]),
                ("fox", "old sock", Restless(5, 0, Pic("🧦", 0, 0, 400)), -90, "Do the socks smell?", "I can smell the socks. They're smelly!",
                    "smelly", Place.Bathroom, Mood.Day, Box(0, -480, 2100, 280, 60, "#FFFFFF", "#CBDCF0"),
                    [
                        // They hang on a line, and flies like them.
                        Stroke("M -60 -300 Q 400 -250 960 -330", 12, "#B97F4B"), Oval(-60, 300, 40, 40, "#E0A06A", "#B9744A"), Tries("fox", -380, Pose.Nose, Feeling.Yucky),
                        Pic("🧦", 110, 50, 560).Floating().Wobbles(4, .2f).Wobbles(4, 1), Scent(480, -80, "#7FAE3C"), Pic("🪰", 620, 110, 90), Pic("🪰", -60, 120, 80), Pic("🪰", 420, -240, 80),
                    ]),
                ("rabbit", "glue", Restless(4, .02f, Pic("glue", 0, 0, 400)), -90, "Is the glue sticky?", "I can feel the glue. It's sticky!",
                    "sticky", Place.Classroom, Mood.Day, TableEdge(-340),
                    // It goes from hand to hand.
                    [Tries("rabbit", -160, Pose.Shrug, Feeling.Surprised), .. new[] { 0, 1, 2 }.SelectMany(i => new[] { 26, 14 }.Select(thick =>
                        Stroke($"M -394 {10 + i * 20} Q -160 {360 + i * 110} 74 {10 + i * 20}", thick, thick > 20 ? "#9DB6DE" : "#FFFFFF"))), Pic("glue", 440, -190, 460)])));

        // Sized so that the highest point of the head or ears is 900 above the feet for each
        // friend: from -430 it reaches 470, be it the rabbit with its ears or the bear. The name
        // has to be in Heads.
        static Node Tries(string who, float x, Pose pose, Feeling feeling, Sprite? with = null) => Friend(who, x, pose, 900 / Heads[who].Top / Friend(who, 0).Height, -430, with).Feels(feeling);

        // Its top edge is at -480 + 140 = -340, just where the faces are cut off, so it hides the
        // rest of the friend. The path counts downwards, so 340 there is the same height, and the
        // upright joints of the second row stand between those of the first.
        static Node Wall() => AsOne(Box(0, -480, 2100, 280, 0, "#E59A74", "#C9744F"), Stroke("M -1000 420 H 1000 M -1000 500 H 1000 M -750 340 V 420 M -250 340 V 420 M 250 340 V 420 M 750 340 V 420 M -500 420 V 500 M 0 420 V 500 M 500 420 V 500", 10, "#F6D3BD"));

        // A star with its rays.
        static Node Shining(float x, float y, float size) => AsOne([Glow(x, y, size * 2.4f),
            .. Enumerable.Range(0, 10).Select(i => Box(x, y, 16, size * 1.6f, 8, "#FFF0A8").Turned(i * 18)), Pic("⭐", x, y, size)]);

        // What is asked about lies there large, where it will be tried, and each time on the other side.
        static Node Stage(IntroDragPart part, int start, Place place, string voice, Node[] end,
            params (string Who, string Name, Node Looks, float Y, string Line, string Told, string Word, Place Place, Mood Hour, Node Before, Node[] Tried)[] things)
        {
            // Here the shared part is filled for one round; the caller has already given it the
            // closing text and sound.
            part.voice = voice;
            part.problems = [.. things.Select(thing => voice.Asks(thing.Line, ""))];
            // The sides change from one thing to the next: start -1 gives -1, 1, -1, 1, -1. The
            // thing, the friend's side and the way the friend looks all come from this one list.
            int[] sides = [.. things.Select((_, i) => i % 2 == 0 ? start : -start)];
            // Four lists with one entry per thing, made in an order that matters: places takes the
            // nodes out of faces. In a place the friend comes between the landscape and what
            // stands before it, so that the lower part is covered. The thing lies at 640 on its
            // side and the friend at 320 on the other. The pictures of the trying fill the whole
            // stage, wait behind Later, and carry the new word in a thought bubble.
            Node[] lie = [.. things.Select((thing, i) => Thing<C11_L14_V3_Item>(thing.Name, Larger(thing.Looks), i, 0, 0, 500))],
                faces = [.. things.Zip(sides).Select((thing, i) => FaceOf(thing.First.Who, i, thing.Second, thing.Second * -320, -340))],
                places = [.. things.Zip(faces, (thing, face) => AsOne(Landscape(new(thing.Place, thing.Hour), 1.3f, 0, 90), face, thing.Before))],
                tried = [.. things.Select(thing => Later(Group(thing.Word, 0, 0, World.Width, World.Height,
                    [Landscape(new(thing.Place, thing.Hour), 1.6f, 0, 90), .. thing.Tried, Group("word", 640, 288, 0, 0, new PopUp(), Oval(-230, -100, 70, 56, "#FFFFFF"), Oval(-285, -140, 36, 30, "#FFFFFF"), Oval(0, 0, 560, 210, "#FFFFFF"), Text(thing.Word, 92, 0, 0, 500, weight: 800))])))];
            // The place in this list decides which thing fits a sense. Things are numbered from 1
            // in the order of the round, so the second thing, bell or snoring bear, has number 2,
            // and so does "ear" here. The words must be spelled as in SensesOf: one that is not
            // found would give -1 and so the number 0, which no thing has.
            string[] senses = ["tongue", "ear", "eye", "nose", "hand"];
            // One set of eight slots serves all five friends. The bear only lends the names and
            // their order; the real positions come from spots below. Two slots with the same name
            // accept the same thing.
            Node[] slots = [.. SensesOf("bear").Select(sense => Group(sense.Sense, 0, 0, 120, 110, new Slot { acceptedItemType = (Item.ItemType)(Array.IndexOf(senses, sense.Sense) + 1) }, Later("text", new(""))))];
            // The closing picture is made now but wrapped in Later, since it belongs after the
            // last thing.
            var last = Later(AsOne([Landscape(new(place), 1.3f, 0, 90), .. end]));
            // A spot is worked out from the finished face: X is mirrored when the friend is
            // turned, and .5 is taken from Y because it is counted from the feet but added to the
            // node's middle. The bear's tongue comes to about 181, -158. In the list the things
            // follow slots and faces, so they stay on top while they are dragged, and the pictures
            // of the trying and the end cover all of these.
            return On(place, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
            [
                new TriedAtOnce { things = lie, places = places, at = [.. things.Zip(sides, (thing, side) => new Vector2(side * 640, thing.Y))], told = [.. things.Select(thing => thing.Who.Asks(thing.Told, ""))], tried = tried, end = last,
                    slots = slots, spots = [.. things.Index().Select(thing => SensesOf(thing.Item.Who, thing.Index).Select(sense => new Vector2(sense.At.X * -sides[thing.Index], sense.At.Y - .5f) * faces[thing.Index].Height + faces[thing.Index].Position).ToArray())] },
                .. places, .. slots, .. lie, .. tried, last,
            ])));
        }

        // Zooms a new node round the looks and not the looks themselves, so a zoom or movement
        // that they have of their own stays as it is. A picture of 400 becomes 520, a little more
        // than the 500 that the thing measures.
        static Node Larger(Node looks)
        {
            var larger = AsOne(looks);
            larger.Zoom = 1.3f;
            return larger;
        }
    }

    /// <summary>
    /// Six rounds, one for each entry, in this order. The place in the list gives the round, the
    /// guesser, the number of the thing (from 1) and the slot that accepts it, so a new or moved
    /// entry also means new sets in the list of what lies there. Where Table is null the friend
    /// stands free; otherwise it is drawn before the friend. Hint belongs to the question, while
    /// Found and Then belong to the right answer.
    /// </summary>
    public Node V4()
    {
        // Each time somebody else guesses, where the thing belongs.
        (string Name, Sprite Picture, string Who, Place Place, Pose Pose, Node? Table, string Line, string Hint, string Found, Node[] Then)[] things =
        [
            ("stone", "🪨", "fox", Place.Hills, Pose.Explain, null, "It feels rough, and it's heavy.", "It's as rough as Grandpa's chin.", "A stone! Help me, Grandma!",
                [Oval(0, -400, 420, 50, "#1F2A4440"), Guesser("fox", -500, Pose.Push, 1.4f, -410).AtIt().FacingRight().Feels(Feeling.Effort), Friend("grandma", 500, Pose.Push, 1.3f, -410).AtIt().Feels(Feeling.Effort), Pic("🪨", 0, -140, 480).Floating().Trembles(), Pic("💦", 0, 330, 190)]),
            ("egg", "🥚", "panda", Place.Kitchen, Pose.Beg, Laid(-230, "#A9D3EA"), "It feels smooth, and it breaks easily.", "Careful: one fall, and it's an omelette!", "An egg! Oh, now it's breakfast.",
                [Guesser("panda", -260, Pose.Hold, 1.65f, -410, "🍳").Feels(Feeling.Surprised), Friend("pip", 480, Pose.Head, 1.3f, -410).Feels(Feeling.Surprised)]),
            ("honey", "🍯", "bear", Place.Garden, Pose.Shrug, null, "Your fingers are sticking together! What's so sticky?", "Bees make it.", "Honey! And what's that noise?",
                [Guesser("bear", 0, Pose.Hold, 1.55f, -410, "🍯").Feels(Feeling.Yummy), .. new Vector2[] { new(-620, 250), new(-500, -60), new(520, 290), new(680, 10), new(430, -190) }.Select((at, i) => Pic("🐝", at.X * 1.5f, at.Y, 190 + i % 2 * 50).Moves(at.X, at.Y, 0, 1))]),
            ("coffee", Coffee, "rabbit", Place.Street, Pose.Mouth, TableEdge(-230), "It tastes bitter, but Dad loves it.", "He drinks it in the morning.", "Coffee! Yuck!",
                [Guesser("rabbit", -300, Pose.Drink, 1.45f, -410, Coffee).Feels(Feeling.Yucky), Friend("dad", 420, Pose.Beg, 1.35f, -410).Feels(Feeling.Hungry)]),
            ("feather", Feather, "zarir", Place.Meadow, Pose.Cheer, null, "It's so light that you can hardly feel it.", "Pip has lost it.", "A feather! It's tickling Pip's nose.",
                [Friend("pip", 250, Pose.Sneeze, 1.7f, -410), Guesser("zarir", -420, Pose.Point, 1.5f, -410).AtIt().Feels(Feeling.Laughs), Group("tickle", 112, 118, 0, 0, Pic("🪶", 0, 0, 325).Turned(-35)).Wobbles(6, .1f).Wobbles(6, .9f)]),
            ("soap", "rose-soap", "mouse", Place.Bathroom, Pose.Nose, Box(0, -400, 2100, 340, 60, "#FFFFFF", "#CBDCF0"), "It smells sweet, but please don't eat it!", "You find it in the bathroom.", "Soap! I've eaten a bubble.",
                [Guesser("mouse", 0, Pose.Mouth, 2.15f, -410).Feels(Feeling.Surprised), Pic("rose-soap", -660, -240, 330), Pic("🫧", 160, 0, 300).Moves(560, 240, .1f, 1.4f), Pic("🫧", -160, 0, 260).Moves(-560, 280, .3f, 1.4f), Pic("🫧", 160, 0, 220).Moves(480, -120, .6f, 1.4f)]),
        ];
        // All lists follow the order of things. The right numbers are 1 to 6, the same that Thing
        // gives to the items below. The found pictures start hidden behind Later, and these very
        // nodes are added to the scene at the end.
        var part = new C11_L14_V4
        {
            isDefaultWrongAudio = false,
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
            problems = [.. things.Select(t => Ask(t.Line, t.Name, t.Hint))],
            replies = [.. things.Select(t => t.Who.Asks(t.Found, ""))],
            found = [.. things.Select(t => Later(AsOne([Landscape(new(t.Place), 1.5f, 0, 60), .. t.Then])))],
        };
        // Behind a table the friend is made larger and put lower, 960 high from -560 and not 800
        // from -390, so the head still ends at about the same height, 400 and 410. Without a table
        // an empty node takes its place. Sock and bell are added after the six, so they get the
        // numbers 7 and 8 and are there only to mislead.
        Node[] guess = [.. things.Select(t => AsOne(Landscape(new(t.Place), 1.3f, 0, 60), Guesser(t.Who, -640, t.Pose, (t.Table is null ? 800 : 960) / Heads[t.Who].Top / Friend(t.Who, 0).Height, t.Table is null ? -390 : -560).Feels(Feeling.Happy), t.Table ?? AsOne()))],
            lie = [.. things.Select(t => (t.Name, t.Picture)).Append(("sock", "🧦")).Append(("bell", "🔔")).Select((t, i) => Thing<C11_L14_V4_Item>(t.Item1, Pic(t.Item2, 0, 0, 450), i, 0, -110, 450))];
        // In the sets of three, counted from 0, set n must contain n, the thing asked for in that
        // round, as "5,4,2" has 2 in the third. The guessers change by a list of their own, one
        // per round. The six slots lie on one another over the guesser, each for its own number,
        // so sock and bell fit none. The found pictures come last because they have to cover
        // everything else.
        return On(Place.Hills, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
        [
            // Nothing comes back that has been found.
            new AFewAtATime { things = lie, now = ["1,0,4", "1,6,4", "5,4,2", "3,4,6", "5,7,4", "6,5,7"], from = -110, step = 422 },
            Group("guess", 0, 0, 0, 0, [new AFewAtATime { things = guess, now = [.. guess.Select((_, i) => $"{i}")] }, .. guess]),
            .. things.Select((t, i) => Group(t.Name, -610, 60, 520, 800, new Slot { acceptedItemType = (Item.ItemType)(i + 1) })),
            .. lie,
            .. part.found,
        ])));
    }
}
