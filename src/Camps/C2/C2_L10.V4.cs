/*
 * Tells six small scenes about Grandma's telephone and then asks five questions over one table
 * full of things. V4 joins the told lines, the pages and the answers, which fit together only by
 * their order. Most scenes are set up through AtHome, while NumberCake and Doughnut are built
 * around their own zero so that they serve both large in a scene and small on the table.
 * OnTheTable makes the things that can be found and moves four of them about between the
 * questions.
 */
namespace Kestova.Camps;

// Grandma's old telephone in her kitchen, and what stands on her table.
public sealed partial class C2_L10
{
    // Each word has its picture in V6.
    static readonly (string Name, Sprite Picture)[] words =
        [("number", PictureOf("number")), ("zero", PictureOf("zero")), ("call", PictureOf("call")), ("answer", PictureOf("answer")), ("wrong", PictureOf("wrong"))];

    /// <summary>
    /// Two rounds of ringing. In each, five pairs of notes at 0.07 make 0.7, and the pause of 0.5
    /// brings the round to 1.2, so the whole has a length of 2.4.
    /// </summary>
    static readonly Clip ring = "tune@bell:" + string.Join(' ',
        Enumerable.Range(0, 2).Select(_ => string.Join(' ', Enumerable.Repeat("E6:0.07 C6:0.07", 5)) + " -:0.5"));

    public Node V4()
    {
        // The answers stand in the order of the last five lines told below: "You want to talk to
        // me" is call, "Four is a …" is number, and so on to zero for Fox's cakes. Whoever moves a
        // question has to move its answer too, and its place in the list inside Thing.
        var part = new C2_L10_V4 { introSectionCount = 5, answerList = ["call", "number", "answer", "wrong", "zero"], rightAudio = "fx:right" };
        Tell(part,
            ("grandma", "This is my telephone."),
            ("grandma", "What's your number? This is my number."),
            ("grandma happy", "Zero is a number, too."),
            ("grandma", "I'm calling my friend. One, zero, two."),
            ("grandma", "Listen! The phone is ringing."),
            ("grandma happy", "My friend is answering!"),
            ("grandma", "You want to talk to me. What do you do?"),
            ("grandma", "Four is a …"),
            ("grandma", "Ring, ring! What do you do?"),
            ("grandma", "Two, four, three? No, no! That's …"),
            ("grandma", "No cake for Fox! How many cakes?"));
        // The six scenes follow the first six lines, and the table serves the questions. The two
        // groups are given to the part while they are put into the scene, so both hold the same
        // nodes. Their speakers start disabled, although they are set to play on show.
        return Scene(part,
            UnderDust(), OnTheCake(), InTheDoughnut(), WithOneFinger(), ItDances(), InTheBath(), Later(OnTheTable()),
            part.askTransform = Group("ringing", 0, 0, 0, 0, new Speaker { Clip = ring, PlayOnShow = true, Enabled = false }),
            part.answerTransform = Group("answering", 0, 0, 0, 0,
                new Speaker { Clip = Spoken("Hello! Who is there?", "owl"), PlayOnShow = true, Enabled = false }));
    }

    /// <summary>
    /// The kitchen's own table is left out because the scenes that need one lay a Plank, at the
    /// height and in the order that suits them.
    /// </summary>
    static Node AtHome(float zoom, float x, params IEnumerable<Node> there) => View(new(Place.Kitchen) { Without = Furnishing.Table }, zoom, x, 40, there);

    /// <summary>
    /// The plank comes after Grandma and so hides her lower half. The dust starts to move at .8 for
    /// 1.2, and leaves at 2, just when it has arrived.
    /// </summary>
    static Node UnderDust() => AtHome(1.5f, 150,
        Friend("grandma", -480, Pose.Wave, 1.4f, -560).Does(Pose.Sneeze, 1.4f),
        Plank(0, -430, 1960, 340),
        Pic("☎️", 330, -40, 760),
        Pic("💨", 160, 250, 300).Moves(520, 420, .8f, 1.2f).Leaves(2));

    static Node OnTheCake() => AtHome(1.8f, -300,
        Friend("grandma", 560, Pose.Hold, 1.4f, -560, "🥄").Feels(Feeling.Proud).Looks(-8),
        Plank(0, -440, 1960, 330),
        NumberCake().At(-240, -350));

    // It stands on its plate.
    static Node NumberCake() => AsOne(
        Oval(0, 60, 1000, 130, "#FFFFFF", "#CFD9EC"),
        Box(0, 220, 840, 320, 60, "#FFD9B0", "#F0A86C"),
        Box(0, 380, 880, 110, 50, "#FFF6F9", "#FFC4DA"),
        Text("5 2 0", 250, 0, 210, 800, 300, "#E8475B", weight: 800),
        AsOne(SideBySide(3, 260).Select(x => Pic("🍓", x, 480, 170))));

    /// <summary>
    /// Both ovals are clear inside and only their edges are thick, so what was put down earlier
    /// shows through the hole, as Grandma does in InTheDoughnut. The pink edge is the thinner one
    /// and leaves a brown rim.
    /// </summary>
    static Node Doughnut(float x, float y, float size) => AsOne(
        Oval(0, 0, 700, 860, Color.Clear).Edged(150, "#E9A45C"),
        Oval(0, 0, 670, 830, Color.Clear).Edged(110, "#FF8FB8")).Sized(size).At(x, y);

    static Node InTheDoughnut() => AtHome(1.6f, 0,
        Friend("grandma", 0, Pose.Stand, 1.7f, -640).Feels(Feeling.Happy),
        Doughnut(0, 60, 1).Comes(.4f));

    static Node WithOneFinger()
    {
        var keys = Phone(430, 60);
        keys["display"].Get<Label>()!.Text = "1 0 2";
        // Marks the keys one after another: 1 from 1.4 to 1.8, 0 from 1.9 to 2.3, 2 from 2.4 to
        // 2.8. Only then, at 3, does Grandma take up the phone. The digits must differ, or one
        // mark would get two sets of times.
        foreach (var (i, digit) in "102".Index())
        {
            keys[$"key {digit}"]["right"].Show();
            keys[$"key {digit}"]["right"].Appears(1.4f + i * .5f).Leaves(1.8f + i * .5f);
        }
        return AtHome(2, 400, Friend("grandma", -380, Pose.Point, 1.7f, -700).Does(Pose.Phone, 3), keys);
    }

    // It dances on the table.
    static Node ItDances()
    {
        var ringing = Pic("☎️", 260, 0, 620);
        // Six swings start .25 apart, from 1.8 to 3.05, to the left when i is even and to the
        // right when it is odd. The last one ends at 3.25, so the turn back to 0 at 3.4 doesn't
        // cut into it.
        for (var i = 0; i < 6; i++) ringing.Turns(i % 2 == 0 ? -9 : 9, 1.8f + i * .25f, .2f).Bobs(i % 2 == 0 ? -40 : 40, 60, 1.8f + i * .25f, .12f);
        ringing.Turns(0, 3.4f, .1f);
        return AtHome(1.4f, -200,
            Plank(0, -440, 1960, 370),
            ringing,
            Friend("🐈", 780, Pose.Jump, .9f, -250),
            Friend("grandma", -560, Pose.Listen, 1.4f, -600).FacingRight().Does(Pose.Ears, 2.2f));
    }

    /// <summary>
    /// The front of the bath comes after the owl and the duck, so they sit in it; the smartphone
    /// comes after the bath and stays in front.
    /// </summary>
    static Node InTheBath() => View(new(Place.Bathroom) { Without = Furnishing.All }, 1.3f, 0, 0,
        Friend("owl", 300, Pose.Phone, 1.2f, -320).Feels(Feeling.Happy),
        Pic("🫧", 560, 330, 260),
        Pic("rubber-duck", 700, -30, 230),
        Pic("scenery/long bath front", 330, -200, 1250),
        Smartphone(-620, 30, .95f, new(Place.Kitchen), Friend("grandma", 0, Pose.Phone, .95f, -330).Does(Pose.Cheer, 2.4f).Does(Pose.Phone, 3.4f)).Turned(5));

    // All of it has been seen before, and each thing has its word below it.
    static Node OnTheTable()
    {
        const float top = -120;
        // Two Grandmas for one place: the thinking one is there from the start, and ComesAlive in
        // the thing called answer names her as the one who waits and the other as the one who
        // does. They are made first because the scene and that thing must hold the same nodes.
        Node grandma = Friend("grandma", 0, Pose.Think, 1.35f, -230), phones = Later(Friend("grandma", 0, Pose.Phone, 1.35f, -230).Feels(Feeling.Happy));
        static Node Thing(string word, float x, Node waits, params IEnumerable<IPiece?> found)
        {
            var sign = Panel("sign", x, -235, 350, 130, Color.White, Text(word, 84, 0, 0, 330, weight: 800));
            // Nobody finds the words by their places. Only the doughnut stays before Grandma.
            float[] places = [-752, -376, 376, 752];
            // The eleven shifts go with the eleven told lines: six zeros for the story, then one
            // for each question. All four things take the same shift, so no two meet. "number"
            // starts at index 0 and goes to 376, 752, 752, -376 and 376. An x other than 0 has to
            // be one of the places exactly, or IndexOf gives -1 and the lookup throws. The sign is
            // copied because the first one already belongs to the waiting look.
            return Playing(word, x, -75, 360, 450, AsOne(waits, sign), [.. found, sign.Copy()])
                .With(x == 0 ? null : new MovesWithQuestions { At = [.. new[] { 0, 0, 0, 0, 0, 0, 2, 3, 3, 1, 2 }.Select(on => (Vector2?)new Vector2(places[(Array.IndexOf(places, x) + on) % 4], -75))] });
        }
        static Node Framed(string word, float x) => AsOne(Box(x, top + 165, 320, 320, 40, "#D8F0FF", "#8CCBF2"), Pic(PictureOf(word), x, top + 165, 270));
        static Node Slate(float x) => AsOne(
            Box(0, 140, 320, 270, 30, "#B98258", "#7A5236"), Box(0, 140, 280, 230, 20, "#2F7D5C"),
            Text("2+2=5", 84, 0, 185, 270, 100, Color.White, weight: 800), Pic(Wrong, 0, 90, 110)).At(x, top);
        // Grandma stands before the plank in the list and the things after it, so she is behind
        // the table and they are on it. In each Thing the first node is how it waits, and what
        // follows plays when it is found: the doughnut, for example, rises from 30 to 230 and is
        // back after 2.2.
        return AtHome(1.4f, 0,
            grandma,
            phones,
            Plank(0, -330, 1960, 430),
            Thing("number", -752, NumberCake().Sized(.34f).At(-752, top), NumberCake().Sized(.34f).At(-752, top), Friend("🐁", -752, Pose.Cheer, .75f, 80).Floating().Comes(.1f)),
            Thing("answer", -376, Framed("answer", -376), Framed("answer", -376), new ComesAlive { Waits = grandma, Does = phones }),
            Thing("zero", 0, Doughnut(0, 30, .32f), Doughnut(0, 30, .32f).Moves(0, 230, .1f, .4f).Grows(1.5f, .1f, .4f).Moves(0, 30, 2.2f, .4f).Grows(1, 2.2f, .4f)),
            Thing("wrong", 376, Slate(376), Slate(376).Turns(-14, .1f, .2f).Turns(0, 1.5f, .2f), Friend("🐈", 376, Pose.Sit, .8f, 135).Feels(Feeling.Surprised).Floating().Comes(.2f)),
            Thing("call", 752, Framed("call", 752), Smartphone(752, 120, .58f, new(Place.LivingRoom), Friend("pip", 0, Pose.Phone, 1, -330).Feels(Feeling.Happy)).Wobbles(6, .1f).Wobbles(6, .8f)));
    }
}
