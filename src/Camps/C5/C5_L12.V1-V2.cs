/*
 * Tells the wedding as a story in V1 and as a wall of photos in V2, and builds the figures and
 * props for both. TheBride joins train, figure and skirt, and the dress is measured by the
 * figure's height, so it fits her at any size. Way turns shares of that height into path text for
 * Skirt. InSuit, Mouse, Panda and Bear settle how the others look, and Wedding and Cake build the
 * setting. The quizzes of this class use many of these helpers too, so a change here shows there
 * as well.
 */
namespace Kestova.Camps;

// Wherever the bride is, her dress is longer than the picture.
public sealed partial class C5_L12
{
    /// <summary>In a dress down to the ground. Its train goes so far to the side.</summary>
    static Node TheBride(float x, Pose pose = Pose.Stand, float size = 1.25f, float y = -450, float train = 0, Sprite? holds = null)
    {
        var bride = Friend(Bride, x, pose, size, y, holds).Dressed(white, white, shoes: Color.Red, otherShoe: Color.Green).Behind(Pic("flower crown", 0, 0, 0), -.3f, .9f);
        // The order matters: the skirt comes last and covers her legs and the near end of the
        // train. Without a train the first piece is null. The sign of train chooses the side: 1600
        // goes to the right, -1600 to the left.
        return AsOne(Train(x, y, bride.Height, train), bride, Skirt(x, y, bride.Height));
    }

    static Node LiftsHerDress()
    {
        var bride = Friend(Bride, 0, Pose.Hold, 1.3f, -440).Dressed(white, white, shoes: Color.Red, otherShoe: Color.Green).Behind(Pic("flower crown", 0, 0, 0), -.3f, .9f);
        // The hem hangs at -340 while her feet stay at -440, so 100 of leg and both shoes can be
        // seen. The skirt is made a little shorter to keep its waist near hers, and there is no
        // train to hide the shoes.
        return AsOne(bride, Skirt(0, -340, bride.Height * .9f));
    }

    /// <summary>
    /// Writes path text from shares of a height: words pass as they are, and numbers are multiplied
    /// by tall and rounded to one decimal. With tall = 500, "M", -.14, -.36 gives "M -70 -180". The
    /// invariant format is needed because a decimal comma, as some languages write it, would break
    /// the path.
    /// </summary>
    static string Way(float tall, params IEnumerable<object> steps) => string.Join(' ', steps.Select(step => step is string word ? word : FormattableString.Invariant($"{Convert.ToSingle(step) * tall:0.#}")));

    /// <summary>
    /// x and y are the middle of the hem, so pass the wearer's own x and foot line. For somebody
    /// 500 tall the waist is 140 wide and lies 180 above the hem, which is 330 wide. Four folds
    /// spread from the waist, and a row of ovals makes the frill at the bottom.
    /// </summary>
    static Node Skirt(float x, float y, float tall) => AsOne(
        Cut(Way(tall, "M", -.14, -.36, "C", -.05, -.39, .05, -.39, .14, -.36, "C", .2, -.2, .27, -.1, .33, 0, "L", -.33, 0, "C", -.27, -.1, -.2, -.2, -.14, -.36, "Z"), 14, Color.White, "#DDE5F1").At(x, y),
        AsOne(new[] { -.19, -.07, .07, .19 }.Select(fold => Stroke(Way(tall, "M", fold * .4, -.3, "Q", fold * .8, -.15, fold, -.02), 7, "#CBD6E6").At(x, y))),
        AsOne(SideBySide(8, tall * .086f).Select(side => Oval(x + side, y, tall * .1f, tall * .055f, Color.White, "#E4EAF4"))));

    /// <summary>
    /// Only the height of the train follows the wearer; its length is far itself. The frill has one
    /// oval for each full 90: a train of 700 gets 7, the last at 630, and -700 gets the same to the
    /// left. Below 90 there are none, and the oval at the far end closes the edge alone.
    /// </summary>
    static Node? Train(float x, float y, float tall, float far) => far == 0 ? null : AsOne(
        Cut(FormattableString.Invariant($"M 0 {-.33f * tall} C {far * .2f} {-.2f * tall} {far * .3f} {-.14f * tall} {far} {-.12f * tall} L {far} {.02f * tall} L 0 {.02f * tall} Z"), 14, Color.White, "#D5DFEC").At(x, y),
        Oval(x + far, y + .05f * tall, .07f * tall, .14f * tall, Color.White, "#D5DFEC"),
        AsOne(Enumerable.Range(1, (int)(Math.Abs(far) / 90)).Select(i => Oval(x + i * 90 * Math.Sign(far), y, 105, 46, Color.White, "#E4EAF4"))));

    // Uncle in his suit. One shoe is brown, and the other one is for sports.
    static Node InSuit(float x, Pose pose = Pose.Stand, float size = 1.4f, float y = -450, Sprite? holds = null) =>
        Friend(Uncle.Name, x, pose, size, y, holds).Dressed(grey, grey, "lapels and tie", brown, trainer);

    static Node Mouse(float x, float y, Pose pose = Pose.Sit, float size = .8f) => Friend("mouse", x, pose, size, y).Feels(Feeling.Laughs).Meant();

    /// <summary>They marry in the garden, under an arch of roses, and the chairs have ribbons.</summary>
    static Node Wedding(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Garden, zoom, x, 60,
    [
        Stroke("M -560 400 V -60 C -560 -620 560 -620 560 -60 V 400", 60, "#7DBB6A", "#4F9A4E"),
        .. Enumerable.Range(0, 21).Select(i =>
        {
            // The 21 flowers go up the right post, over the arch and down the left post. Numbers 4
            // to 16 take the half circle in steps of 15 degrees: 4 is at the right, 10 at the top
            // and 16 at the left.
            var (sin, cos) = MathF.SinCos(MathF.PI * (i - 4) / 12);
            // These numbers follow the arch's path and must change with it. Its posts stand at 560
            // on either side and its top is at 480, which is 60 + 420 here. On the posts the
            // flowers are 100 apart: 0 to 3 climb from -360 to -60, and 17 to 20 go down from -60
            // to -360.
            var at = i < 4 ? new Vector2(560, -360 + i * 100) : i > 16 ? new(-560, 40 - (i - 16) * 100) : new(cos * 560, 60 + sin * 420);
            return Pic(i % 2 == 0 ? "🌹" : "🌸", at.X, at.Y, i % 2 == 0 ? 130 : 120);
        }),
        .. new[] { -850, 850 }.SelectMany(side => new IPiece[] { Pic("🪑", side, -210, 330), Pic("🎀", side, -120, 140) }),
        .. with,
    ]);

    public Node V1()
    {
        // Uncle while he is still dressing: the clothes vary, and the shoes are given as skin, so
        // his feet look bare. Once he is ready, InSuit takes over.
        static Node Dressing(float x, Pose pose, Color shirt, Color trousers, Sprite? front, float size = 1.4f) => Friend(Uncle.Name, x, pose, size, -450).Dressed(shirt, trousers, front, skin);
        static Node Mei(float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend("mei", x, pose, size, -430, holds).Dressed(Color.Yellow, front: "pearls");
        // Where somebody changes within a page, he is there several times at one place, and Leaves
        // and Appears must name the same moment: Uncle's shorts leave at 1 as the trousers appear,
        // and those leave at 3 as the jacket appears. On the mouse's page the 22 ovals of lace lie
        // on the dress's upper edge. Their sums are that path's first curve with t from 0 to 1: 3
        // * 300 = 900 and 3 * 190 = 570, with y turned round because paths count it downwards.
        return PictureForEachLine.Story(
            [(Uncle.Name, "It's my wedding day! Where is my suit?", View(Place.Bedroom, 1.5f, 100, 60, Dressing(0, Pose.Shrug, white, skin, null, 1.55f).Wears(Clothes.TShirt | Clothes.Shorts | Clothes.Barefoot).Feels(Feeling.Worried))),
                ("mei", "Here it is, Uncle!", View(Place.Bedroom, 1.3f, -200, 60, Mei(-330, Pose.Stand, 1.4f), Box(360, 10, 800, 960, 36, "#C98B5A", "#A9704A"),
                    Box(360, 20, 700, 860, 20, "#7A5034", "#8F6142"), Cord("#E8C79A", 16, new(14, 404), new(706, 404)), Pic(TheSuit, 360, 16, 800)))],
            [("mei", "First the trousers, and then the jacket.", View(Place.Bedroom, 1.4f, 200, 60, Mei(-480, Pose.Point, holds: Dyed("🧥", grey)).FacingRight().Leaves(3), Mei(-480, Pose.Explain).Appears(3),
                    Dressing(280, Pose.Hold, white, skin, null).Wears(Clothes.TShirt | Clothes.Shorts | Clothes.Barefoot).Leaves(1),
                    Dressing(280, Pose.Hold, white, grey, null).Appears(1).Leaves(3), Dressing(280, Pose.Hold, grey, grey, "lapels").Appears(3))),
                (Uncle.Name, "And now the tie! How do I look?", View(Place.Bedroom, 1.7f, -100, 60, InSuit(0, Pose.Cheer, 1.5f, -540).Feels(Feeling.Proud)))],
            [("fox", "We are all dressed for the wedding. And you, Panda?",
                View(Place.Garden, 1.3f, 100, 60, Guest("grandma", "pink", -600, 1.05f, -430), Guest("bear", "green", -130, 1.05f, -430), Guest("fox", "blue", 400, 1.25f, -430).FacingRight())),
                ("panda", "I'm black and white. I'm always dressed!", View(Place.Garden, 1.9f, -200, 60, Panda(0, Pose.Explain, 1.6f, -600).Feels(Feeling.Proud)))],
            [("mei", "Here comes the bride! What a long dress!", Wedding(1.3f, 0, TheBride(480, Pose.Wave, train: -1600), Mei(-560, Pose.Clap, 1).FacingRight())),
                ("mouse", "I'm at the other end. Whee!", View(Place.Hills, 1.5f, -200, 60,
                    // It comes from far away.
                    TheBride(640, Pose.Wave, .62f, -230),
                    Cut("M 580 130 C 300 190 -300 130 -1000 230 V 560 H 330 C 520 480 660 330 735 235 Z", 14, Color.White, "#D5DFEC").At(0, 0),
                    // Folds, and lace along its edge.
                    AsOne(new[] { "M 640 190 C 320 280 -260 240 -1000 380", "M 690 220 C 440 360 100 380 -700 560", "M 720 230 C 560 380 420 440 60 560" }.Select(fold => Stroke(fold, 9, "#C5D2E4"))),
                    AsOne(Enumerable.Range(0, 22).Select(i => i / 21f).Select(t => Oval(
                        580 * (1 - t) * (1 - t) * (1 - t) + 900 * (1 - t) * (1 - t) * t - 900 * (1 - t) * t * t - 1000 * t * t * t,
                        -130 * (1 - t) * (1 - t) * (1 - t) - 570 * (1 - t) * (1 - t) * t - 390 * (1 - t) * t * t - 230 * t * t * t, 60 + 50 * t, 34 + 22 * t, Color.White, "#DCE5F2"))),
                    Mouse(-60, -300, Pose.Sit, 1.6f).Turned(8).Moves(-430, -360, .2f, 2.2f)))],
            [(Bride, "Hello, my dear! Do you have the ring?", Wedding(1.5f, 200, TheBride(-60, Pose.Ask, 1.4f, -520, 1200))),
                (Uncle.Name, "Yes! I have my suit, my tie and the ring.", Wedding(1.6f, -200, InSuit(-200, Pose.Point, 1.6f, -560, "💍").FacingRight()))],
            [(Bride, "And what about your shoes?", Wedding(1.3f, 0, InSuit(-380, Pose.Think), TheBride(400, Pose.Point, train: 700))),
                (Uncle.Name, "My shoes? Oh no! They are different!",
                    View(Place.Garden, 2, 0, 60, Box(-250, 260, 250, 820, 40, grey, grey.Darker(.15f)), Box(250, 260, 250, 820, 40, grey, grey.Darker(.15f)), Pic("👞", -170, -105, 540), Pic("👟", 360, -235, 540)))],
            [(Bride, "Look! My shoes are different, too.", Wedding(1.5f, -100, LiftsHerDress())),
                (Uncle.Name, "Then let's dance!", Wedding(1.3f, 100, new Confetti(), InSuit(-330, Pose.Dance), TheBride(330, Pose.Cheer, train: 800), Mouse(800, -400, Pose.Dance)))])
            .Speaks(Uncle.Name, with: "dad")
            .Speaks(Bride, with: "owl");
    }

    /// <summary>
    /// Each photo is a picture, a line, and a second picture in which the line has come true. Where
    /// the joke is a change in one scene, the two must agree: the bride keeps her place, size and
    /// train of 1600 and the view stays at 1.4 and 100, so the dress turns into a bed as night
    /// falls.
    /// </summary>
    public Node V2() => PhotoWall("rabbit", Place.LivingRoom, Words,
        (View(Place.Party, 1.4f, 0, 60, Friend("fox", -620, Pose.Clap, 1.05f, -430), Friend("bear", 640, Pose.Clap, 1.05f, -430), Cake(0, -430, 1.1f)),
            "Two people say yes, and we all say yum!", View(Place.Party, 1.4f, 200, 60,
                Friend("fox", -700, Pose.Eat, 1, -430, "🍰").FacingRight().Feels(Feeling.Yummy), InSuit(-250, Pose.Cheer, 1.2f, -430), TheBride(220, Pose.Cheer, 1.1f, -430), Friend("bear", 700, Pose.Eat, 1, -430, "🍰").Feels(Feeling.Yummy))),
        (View(Place.Hills, 1.4f, 100, 60, TheBride(-560, Pose.Wave, 1.2f, -430, 1600), Mouse(480, -330, Pose.Cheer, 1.1f)),
            "Good night! Her dress is a big bed.", View(Place.Hills, Mood.Night, 1.4f, 100, 60,
                TheBride(-560, Pose.Hush, 1.2f, -430, 1600), Friend("mouse", 100, Pose.Sleep, 1, -330).Meant(), Friend("🐥", 560, Pose.Sleep, .8f, -350).Floating().Meant(), Pic("💤", 330, 100, 230).Comes(.4f))),
        (View(Place.Bedroom, 1.5f, -100, 60, InSuit(0, Pose.Explain, 1.45f).Feels(Feeling.Proud)),
            "Oh no! Now his suit likes cake, too.", View(Place.Party, 1.5f, -100, 60,
                InSuit(0, Pose.Shrug, 1.3f).Feels(Feeling.Surprised), Pic("🍰", 600, 560, 230).Moves(40, -170, .2f, .5f).Turns(-200, .2f, .5f))),
        (View(Place.Garden, 1.4f, 0, 60, Cord("#B97B4B", 12, new(-960, 305), new(960, 305)), Pic(Trousers, 0, -70, 800).Floating(), Friend("mouse", 0, Pose.Wave, .75f, 250).InAHole().Meant()),
            "Help! The trousers are flying away with Mouse!", View(Place.Mountains, 1.5f, 0, 60,
                AsOne(Friend("mouse", 0, Pose.Cheer, .8f, 130).Meant().Feels(Feeling.Scared), Pic(Trousers, 0, -60, 660)).At(-500, -130).Turned(-8).Moves(200, 0, .2f, 2), Pic("💨", -640, 0, 330).Mirrored())),
        (View(Place.LivingRoom, 1.5f, 200, 60, Panda(0, Pose.Shrug, 1.4f, -450), Pic(TheTie, 10, -190, 460), Mouse(330, -430, Pose.Point, .9f)),
            "It's so long that Mouse can climb it!", View(Place.LivingRoom, 1.7f, 200, 60,
                // Panda stands on a cupboard.
                Box(0, -270, 620, 460, 24, "#C98B5A", "#9A6844"), Box(0, -44, 680, 40, 16, "#DDA473", "#B57A4C"),
                Panda(0, Pose.Cheer, .8f, -30).Feels(Feeling.Surprised).Meant(), Pic(TheTie, 0, -95, 620), Friend("mouse", 5, Pose.Cheer, .5f, -430).Floating().Meant().Moves(5, -270, .3f, 2))));

    /// <summary>Three tiers, and bride and groom on top.</summary>
    static Node Cake(float x, float y, float size)
    {
        // One tier, 210 high, standing on low. All measures but x and y grow with size, so y is
        // always the foot of the cake. The counts are cut down to whole numbers: a tier 680 wide
        // gets 8 blobs of cream and 5 strawberries, and one 330 wide gets 3 and 2.
        IEnumerable<Node> Tier(float low, float wide, Color color) =>
        [
            Box(x, y + (low + 105) * size, wide * size, 210 * size, 40 * size, color, color.Darker(.1f)),
            .. SideBySide((int)(wide / 84), 84 * size).Select(side => Oval(x + side, y + (low + 200) * size, 92 * size, 80 * size, Color.White, "#F1E6EC")),
            .. SideBySide((int)(wide / 130), 130 * size).Select(side => Pic("🍓", x + side, y + (low + 90) * size, 80 * size)),
        ];
        // Each tier starts where the one below ends, at 0, 210 and 420, so the top is at 630. The
        // couple is 230 high with its middle at 740, which puts its lower edge at 625, just inside
        // the cake. A new tier must move the couple up by 210.
        return AsOne([.. Tier(0, 680, "#FFC2D4"), .. Tier(210, 500, "#FFE7A8"), .. Tier(420, 330, "#FFC2D4"), Pic(TheWedding, x, y + 740 * size, 230 * size)]);
    }

    static Node Panda(float x, Pose pose, float size, float y) => Friend("panda", x, pose, size, y).Dressed(white, black);

    // Bear's new trousers have had another owner.
    static Node Bear(float x, Pose pose, float size = 1.35f, float y = -440) => Friend("bear", x, pose, size, y).Dressed(trousers: "#7A5444");

    // The bride's dress is long enough for two.
    static Node Wearing()
    {
        // The crown is set a little further up than the bride's, at -.36 instead of -.3. Bear gets
        // no y here and so stands at his default -440.
        var bear = Bear(300, Pose.Cheer, 1.3f).Dressed(white).Behind(Pic("flower crown", 0, 0, 0), -.36f, .9f);
        // The skirt is a piece of its own and doesn't follow Bear. It repeats his 300 and -440 and
        // takes his height, so change these together if he moves.
        return View(Place.Party, 1.3f, 0, 60, TheBride(-430, Pose.Mouth, 1.25f), bear.Feels(Feeling.Happy), Skirt(300, -440, bear.Height), Mouse(780, -430, Pose.Clap, .9f));
    }
}
