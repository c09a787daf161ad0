/*
 * Makes two quizzes about a family and a Grandpa who sleeps through everything. In V6 somebody
 * wants a thing, and once it is found a second view shows what they do with it while he sleeps
 * nearby. In V8 the question is mostly who does something, and with the right answers more and
 * more animals lie on a cushion. Both give AskOnPages a row of pages, where the answer is the name
 * of a piece in the first view and Then adds the view that follows. V8 also counts on there being
 * as many sleepers as questions.
 */
using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody gets what they need, wherever Grandpa sleeps; and in the end it is quiet, but for one.
public sealed partial class C2_L13
{
    /// <summary>
    /// All its parts are shares of size, so it keeps its form at any size. At 330 the white is
    /// about 330 by 205 and the yolk 139 by 99, a little above the middle.
    /// </summary>
    static Node FriedEgg(float x, float y, float size) => AsOne(Oval(0, 0, size, size * .62f, "#FFFFFF", "#EAE6DC"), Oval(0, size * .06f, size * .42f, size * .3f, "#FFD24A", "#F5A623")).At(x, y).Floating();

    // Wherever they want something, his chair goes along, and nothing wakes him.
    public Node V6()
    {
        // Whoever wants something stands at the left and looks to the things on the right, which
        // begin at -150 or further right. The friend comes back, so a page can still add a feeling
        // or clothes.
        static Node Wants(string who, float y = Foot) => Friend(who, -620, Pose.Beg, 1.2f, y).FacingRight();
        // The cap is at -165, and a thing of 330 at y 10 has its lower edge at -155, so it stands
        // on the cap. Another size of thing needs another height.
        static Node Plinth(float x) => AsOne(Box(x, -330, 250, 340, 30, "#C98BE0", "#8E55B0"), Oval(x, -165, 290, 80, "#F0D2FA", "#D6A8E8"));

        // The right thing has a picture of itself as what happens, with the same place and size,
        // so that it stays where it was when found. Thing takes no height, so the picture has to
        // name the one that puts it on the floor: -170 for the chair of 540 and -262 for the book
        // of 350, which both end near -440. On the second page the egg flies in two moves, and the
        // second starts at .4, just when the first is over.
        return AskOnPages(Place.LivingRoom, "mei",
            new QuestionPage("Grandpa wants to sit. Find his chair.", "chair", View(new(Place.LivingRoom), 1.4f, 0, 60, Wants("grandpa").Feels(Feeling.Tired),
                Spot("drum", "scenery/drum", -150, -230, 390), Thing("chair", SoftChair, 290, 540, Pic(SoftChair, 290, -170, 540)), Spot("bike", "scenery/bike", 745, -210, 430)).Bare(),
                "Sleep well, Grandpa!").Then(View(new(Place.LivingRoom, Mood.Evening), 1.8f, 300, 100, Larger(Snoring(0).At(100, -560), 1.6f),
                    Friend("🐈", -560, Pose.Sleep, 1.1f, -430), Friend("🐕", 690, Pose.Sleep, 1, -430)).Bare()),
            new QuestionPage("Mum wants to cook an egg. Find the pan.", "pan", View(new(Place.Kitchen), 1.5f, 200, -60, Friend("mum", -610, Pose.Hold, 1.15f, -340, "🥚").FacingRight(), TableEdge(-230),
                Spot("radio", "📻", -110, -120, 360), Spot("pan", "frying-pan", 300, -130, 430, [Pic("frying-pan", 300, -130, 430)]), Spot("fruit", "🍉", 730, -130, 350)).Bare(Furnishing.Fridge),
                "Oh no! Where is the egg?").Then(View(new(Place.Kitchen), 1.7f, -200, 60, Friend("mum", -470, Pose.Hold, 1.4f, -480, "frying-pan").Feels(Feeling.Surprised).FacingRight(),
                    Larger(InHisChair(0, asleep: true).At(400, -540), 1.45f), FriedEgg(-200, 100, 330).Moves(100, 450, .1f, .3f).Moves(400, 385, .4f, .3f)).Bare()),
            new QuestionPage("Jun wants to sweep the floor. What does he need?", "broom", View(new(Place.Bedroom), 1.5f, 0, 60, Wants("jun"), Dust(-330, -430), Dust(520, -330), Dust(60, -350),
                Spot("umbrella", "🌂", -110, 140, 440), Spot("broom", "🧹", 290, 110, 460, [Pic("🧹", 290, 110, 460)]), Spot("guitar", "🎸", 700, 120, 460), Plank(290, 320, 1180, 60)).Bare(),
                "Stop, Jun! That's Grandpa!").Then(View(new(Place.Street, Mood.Evening), 1.5f, 0, 60, Friend("jun", 600, Pose.Sweep, 1.35f, -430), Pic("💨", 240, -230, 330).Floating(),
                    AsOne(Larger(InHisChair(0, asleep: true, lean: 7).At(0, 0), 1.1f), Box(0, -20, 620, 44, 22, Color.Red), Oval(-190, -60, 90, 90, "#FFD24A", "#F5A623"), Oval(190, -60, 90, 90, "#FFD24A", "#F5A623")).At(40, -270).Moves(-360, -270, .1f, 1.2f))),
            new QuestionPage("Grandma wants to dance. Find her red shoes.", "shoes", View(new(Place.Party, Mood.Evening), 1.4f, -200, 60, Wants("grandma"),
                Plank(290, -330, 1220, 50), Spot("boots", "rubber-boots", -110, -150, 350), Spot("shoes", Pair, 290, -130, 430, [Pic(Pair, 290, -130, 430)]), Spot("slippers", "slippers", 700, -150, 340)).Bare(),
                "Now the chair can dance, too!").Then(View(new(Place.Party, Mood.Evening), 1.6f, 200, 60, Spotlight(-300), Friend("grandma", -300, Pose.Dance, 1.4f, -440).Dressed(shoes: Color.Red).Feels(Feeling.Laughs),
                    Larger(InHisChair(0, asleep: true).At(440, -430), 1.25f).Turned(-9).Bobs(0, 110, .2f, .4f).Bobs(0, 110, 1, .4f).Bobs(0, 110, 1.8f, .4f)).Bare()),
            new QuestionPage("Dad wants to sing. What does he need?", "microphone", View(new(Place.Theatre, Mood.Evening), 1.3f, 0, 60, Wants("dad"), Plinth(-110), Plinth(290), Plinth(690),
                Spot("ice cream", "🍦", -110, 10, 330), Spot("microphone", "🎤", 290, 10, 330, [Pic("🎤", 290, 10, 330)]), Spot("corn", "🌽", 690, 10, 330)),
                "Dad sings, and Grandpa snores!").Then(View(new(Place.Theatre, Mood.Night), 1.6f, 0, 60, Spotlight(-330), Spotlight(380), Friend("dad", -330, Pose.Hold, 1.35f, -430, "🎤").Feels(Feeling.Sings).FacingRight(),
                    Larger(Snoring(0).At(380, -430), 1.2f), Pic("🎶", -30, 330, 220).Floating().Comes(.3f))),
            new QuestionPage("Mei wants to read. Find her book.", "book", View(new(Place.Bedroom, Mood.Night), 1.4f, 200, 60, Pic("soft light", 300, -100, 1300).Floating(), Wants("mei").Wears(Clothes.Pyjamas),
                Thing("ball", "⚽", -110, 330), Thing("book", "📕", 290, 350, Pic("📕", 290, -262, 350)), Thing("teddy", "🧸", 700, 430)).Bare(),
                "It's a book about the sea.").Then(View(new(Place.Sea, Mood.Night), 1.3f, 0, 40, Glowing("🌕", -640, 270, 260), OnTheSea(), Flat("wave", 0, -450, 2000, 260, "#3A7BD0", 0))));
    }

    /// <summary>
    /// The boat is there twice at the same place and size, once whole and once its front. Grandpa
    /// and Mei come between the two, so that they sit in it and not before it. If one picture
    /// moves, the other must go with it, and the rocking is put on the whole group for the same
    /// reason.
    /// </summary>
    static Node OnTheSea() => AsOne(
        Near("rowing boat", 0, -250, 1500),
        Larger(Snoring(0).At(300, -330), 1.15f),
        Friend("mei", -260, Pose.Read, 1.25f, -330).Wears(Clothes.Pyjamas),
        Near("rowing boat front", 0, -250, 1500)).Wobbles(2, .2f).Wobbles(2, 1.4f);

    // The whole family can do it all. Whoever is found has the stage, and somebody else falls asleep.
    public Node V8()
    {
        // Who cooks is moved to the right by 60 times the size, about 61 in a question and 84 in
        // the view after it. The baby and the children are drawn larger than the others, so at
        // 1.02 the baby has a scale of about 1.38. Sweeping is what is left over in the choice of
        // poses: an act that is misspelt sweeps, too, without any error.
        static Node Doing(string who, string act, float x, float size) => Friend(who, act == "cook" ? x + 60 * size : x, act switch
        {
            "cook" => Pose.Cook, "read" => Pose.Read, "sing" => Pose.Sing, "dance" => Pose.Dance, _ => Pose.Sweep,
        }, who switch { "👶🏻" => 1.35f, "mei" or "jun" => 1.15f, _ => 1 } * size, Foot);
        // People are written as "jun read, dad cook, grandma dance": a comma and a space between
        // them, and one space between name and act. An entry without an act throws. The act is
        // also the name of the piece to be touched, so the three acts must differ, and one of them
        // has to be the act asked for, or First finds nobody and throws.
        static QuestionPage Who(string line, Place place, Mood hour, string act, string people, params IEnumerable<IPiece?> joke)
        {
            // Given to Bare in the question and in the view that follows, so both treat the
            // furniture alike.
            const Furnishing large = Furnishing.Stove | Furnishing.Fridge | Furnishing.Sofa | Furnishing.Bed;
            (string Who, string Act)[] all = [.. people.Split(", ").Select(p => (p.Split(' ')[0], p.Split(' ')[1]))];
            // Three places for three people. Zip stops at the shorter row, so a fourth person
            // would be left out without a word.
            float[] at = [-390, 190, 725];
            // The length of the line chooses one of three values for the view, -200, 0 or 200, and
            // the view after it gets the opposite. "Open your book! Who reads?" has 26 characters,
            // 26 % 3 is 2, so it gets 200 and then -200. Changing the words of a question can
            // therefore shift its views. The one who was right is built again, larger and at 170,
            // with the joke after them.
            return new QuestionPage(line, act, View(new(place, hour), 1.4f, line.Length % 3 * 200 - 200, 60, all.Zip(at, (p, x) => Spot(p.Act, x, -150, 480, 560, Doing(p.Who, p.Act, x, 1.02f), [])))
                .Bare(large)).Then(View(new(place, hour), 1.7f, 200 - line.Length % 3 * 200, 80, [Doing(all.First(p => p.Act == act).Who, act, 170, 1.4f), .. joke]).Bare(large));
        }
        // Both questions about the chair use it, and the picture they hand in repeats its 200 and
        // 540; change them all together.
        static Node Chair(params IEnumerable<IPiece?> then) => Thing("chair", SoftChair, 200, 540, then);

        // Ten questions, as many as there are sleepers. A question that is added or taken away
        // needs an animal more or fewer in that list.
        var quiz = AskOnPages(Place.LivingRoom, "mei",
            Who("Here's a pot and a big spoon. Who cooks?", Place.Kitchen, Mood.Day, "cook", "jun read, dad cook, grandma dance",
                Pic("🥕", -330, 330, 260).Floating().Moves(0, 30, .2f, .6f), Friend("🐇", 700, Pose.Jump, 1.1f, Foot)),
            new QuestionPage("It's purple and soft, and Grandpa loves it.", "chair", View(new(Place.LivingRoom), 1.4f, 200, 60, Spot("drum", "scenery/drum", -330, -230, 400), Chair(Pic(SoftChair, 200, -170, 540)), Thing("bath", "🛁", 730, 460)).Bare())
                .Then(View(new(Place.LivingRoom), 1.7f, 0, 80, Larger(Snoring(0).At(200, -500), 1.5f), Friend("🐈", 750, Pose.Sleep, .9f, Foot)).Bare()),
            Who("Open your book! Who reads?", Place.Library, Mood.Day, "read", "jun read, mum sweep, 👶🏻 dance",
                Friend("🐉", 680, Pose.Cheer, 1.15f, Foot), Friend("🐁", -330, Pose.Jump, 1, Foot)),
            Who("La, la, la! Who sings?", Place.Park, Mood.Rain, "sing", "dad read, grandma sweep, mei sing",
                Friend("🐸", -330, Pose.Cheer, 1, Foot), Friend("🦆", 660, Pose.Cheer, 1.1f, Foot)),
            Who("Oh no! There is sand on the floor! Who sweeps?", Place.Kitchen, Mood.Evening, "sweep", "jun sing, grandma cook, mum sweep",
                Oval(-300, -400, 460, 260, "#FFE3A0", "#E8BC62"), Friend("🦀", -300, Pose.Cheer, 1, -300).Floating()),
            Who("Move your feet, and turn round! Who dances?", Place.Party, Mood.Evening, "dance", "dad dance, mei read, jun sweep",
                Friend("🦆", -330, Pose.Jump, 1.1f, Foot), Friend("🐈", 700, Pose.Jump, 1.1f, Foot)),
            new QuestionPage("Sit down, Grandpa, and sleep well!", "chair", View(new(Place.Garden, Mood.Night), 1.4f, 0, 60, Friend("grandpa", -330, Pose.Stand, 1.1f, Foot).Feels(Feeling.Tired), Chair(Pic(SoftChair, 200, -170, 540)), Thing("broom", "🧹", 720, 460)))
                .Then(View(new(Place.Garden, Mood.Night), 1.7f, 0, 80, Glowing("🌕", -330, 250, 300), Larger(Snoring(0).At(200, -500), 1.5f), Friend("🦔", 760, Pose.Sleep, .7f, Foot))),
            Who("Dinner is ready! Who cooks?", Place.CampSite, Mood.Night, "cook", "mum dance, mei cook, dad sing",
                Friend("🐻", -360, Pose.Beg, 1.1f, Foot).FacingRight(), Pic("❤️", 640, 250, 220).Floating().Comes(.3f)),
            Who("Shh! Grandpa is asleep! Who sings?", Place.Bedroom, Mood.Night, "sing", "grandma read, 👶🏻 sing, jun dance",
                Friend("🐕", -330, Pose.Cheer, 1, Foot), Friend("mei", 680, Pose.Hush, 1.3f, Foot)),
            Who("We want a good story. Who reads?", Place.LivingRoom, Mood.Night, "read", "mei dance, dad cook, grandma read",
                Friend("🐕", -330, Pose.Sleep, 1.1f, Foot), Friend("🐈", 680, Pose.Sleep, 1, Foot), Pic("💤", 560, 200, 250).Floating().Comes(.4f)));
        // Added to the quiz itself and not to a page, so it belongs to all the questions. It comes
        // before the animals, so that they lie on it; its upper edge is at -344, just below where
        // the first one is placed.
        quiz.Add(Box(-780, -392, 350, 96, 46, "#FF9DBB", "#D9628C"));
        // The index counts from 0 and the answer from 1, so the dog goes with answer 1 and the
        // snail with answer 9. Every second animal is 16 further right, which makes the pile
        // uneven. Y in the list is the height above the lowest place and not the gap to the one
        // below: the sheep is at -330 + 95 = -235, so taking out an animal means lowering those
        // above it.
        foreach (var (i, (who, y, size)) in sleepers.Index()) quiz.Add(Named($"sleeper {i}", Friend(who, -785 + i % 2 * 16, Pose.Sleep, size, -330 + y).Floating().Wobbles(9, .1f).Wobbles(6, .8f)).With(answer: i + 1));
        // The last view turns things round: Grandpa dances and the family sleeps. His chair is
        // made of Back and Seat there, which need the same place and size, or it falls apart.
        return WithCounter(quiz, NowHeIsAwake()).Ends("grandpa", "Good morning, everybody!");
    }

    // They lie on each other, on a cushion.
    static readonly (string Who, float Y, float Size)[] sleepers =
    [
        ("🐕", 0, .86f), ("🐑", 95, .78f), ("🐖", 185, .72f), ("🐈", 262, .66f), ("🐇", 335, .58f), ("🦔", 398, .5f), ("🐁", 475, .56f), ("🐥", 525, .4f), ("🐌", 580, .34f), ("🐞", 655, .3f),
    ];

    // At night they all lie there, and he has slept enough.
    static Node NowHeIsAwake() => View(new(Place.LivingRoom, Mood.Night), 1.4f, -200, 60,
        new Confetti(),
        Pic("soft light", 60, 60, 1300).Floating(),
        Back().At(60, -300).Sized(1.3f),
        Seat().At(60, -300).Sized(1.3f),
        Friend("grandpa", 60, Pose.Dance, 1.05f, -190).Feels(Feeling.Sings),
        Friend("mum", -640, Pose.Sit, 1.15f, -480).Feels(Feeling.Asleep),
        Friend("dad", 690, Pose.Sit, 1.15f, -480).Feels(Feeling.Asleep),
        Friend("👶🏻", -330, Pose.Sit, 1.1f, -440).Feels(Feeling.Asleep),
        Friend("jun", 400, Pose.Sit, .9f, -440).Feels(Feeling.Asleep)).Bare();
}
