/*
 * Builds two activities out of tables: V4 shows what was under the stones and then asks about it,
 * and V5 wants "there was" or "there were" put into nine sentences, each with its picture. V4
 * hands cards and questions to AskedPages.Of with a C8_L06_V4 part. V5 fills a C8_L06_V5 part from
 * one array of doors and keeps scenes, answers and replies in that order, because the part finds
 * them by question number. A right card makes the part show the answer in the gap, speak the reply
 * and go on to the next door. Shod draws its spider for both activities.
 */
namespace Kestova.Camps;

// Seen from as low as those who live there.
public sealed partial class C8_L06
{
    /// <summary>
    /// The soil and the things buried in it come before what is passed in, so the caller's pieces
    /// lie in front of the earth and not behind it.
    /// </summary>
    static Node InTheEarth(params IEnumerable<IPiece?> there) => Page(Place.Garden,
    [
        Scenic.Box(0, -190, 2000, 800, 0, "#9A6845", "#5A3826"),
        Pic("🥕", -740, 140, 330).Turned(45), Pic("🥕", 740, 140, 330).Turned(45), Pic("🦴", -700, -330, 210), Pic("🪨", 780, -300, 230),
        .. there,
    ]);

    // A spider with something on each of its feet.
    static Node Shod(Sprite shoe, float x, float y, float size) => AsOne(
    [
        Pic(Doing("🕷️", Pose.Wave), x, y, size),
        .. new Vector2[] { new(-.455f, -.2f), new(-.373f, -.216f), new(-.29f, -.233f), new(-.207f, -.247f), new(.45f, -.191f), new(.385f, -.208f), new(.319f, -.227f), new(.252f, -.243f) }
            .Select(foot => Pic(shoe, x + (foot.X - .01f) * size, y + foot.Y * size, .1f * size)),
    ]);

    /// <summary>
    /// The questions at the end find their card by its name. The four cards with null for a second
    /// page (beetle, ladybird, bee and butterfly) are those that no question asks for, so look at
    /// the null before asking about one of them. C8_L06_V4 passes -1 and then each number from 0 to
    /// 11 once, as many as there are cards here; check it when that count changes. The hundred ants
    /// are 5 rows of 20, spaced by .86 of their size: 103.2 apart in the back row and 266.6 in the
    /// front one, which therefore runs much further out.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L06_V4(), Place.Garden,
        ("Stones, stones, stones! What was under them?", Page(Place.Garden, Mood.Evening, Friend("jun", -640, Pose.Kneel, 1.25f),
            // Somebody looks out of the dark below each of them.
            AsOne(SideBySide(4, 310).Select(x => AsOne(Oval(x + 300, -290, 290, 160, "#2A1A14", "#3F2A20"), Pic("🪨", x + 300, -95, 320), Pic("👀", x + 300, -305, 130)))))),
        [
            ("beetle", "There was a beetle under the stone.", Page(Place.Garden, Pic(Beetle, 0, -150, 460), Pic("🪨", 0, 130, 620).Wobbles(4, .2f).Wobbles(4, 1), Pic("💪", 330, -130, 230).Comes(.6f)), null),
            ("ant", "There were a hundred ants.", View(Place.Garden, 1.7f, 60, 170,
                    Pic("🪨", 620, 60, 420),
                    // Five rows of twenty go on to the left and to the right.
                    AsOne(new (float Y, float Size)[] { (-20, 120), (-70, 150), (-130, 190), (-205, 240), (-290, 310) }.SelectMany(row => SideBySide(20, row.Size * .86f).Select(x => Pic("🐜", x, row.Y, row.Size))))),
                Page(Place.Garden, Friend("jun", -600, Pose.Shrug, 1.15f).Feels(Feeling.Surprised), Pic("🍽️", -210, -310, 300), AsOne(Pic("🥪", 620, -60, 420).Floating(), Herd("🐜", 24, 560, -350, 800, 190, 110)).At(-170, 0).Moves(130, 0, .1f, 2))),
            ("spider", "There was a spider with eight shoes.", View(Place.Garden, Mood.Evening, 1.5f, 0, 60, Shod("👟", 0, -70, 1150)),
                Page(Place.Party, Shod("👠", 0, -70, 1150).Hops(high: 40))),
            ("snail", "There was a snail in her own house.", View(Place.Garden, 1.4f, -200, 60, Friend("snail", -130, Pose.Wave, 1.9f, -420), Pic("🪟", -230, -130, 190), Pic("📫", 560, -210, 420)),
                View(Place.Garden, Mood.Evening, 1.5f, 0, 60, Friend("snail", -130, Pose.Sleep, 1.9f, -420), Pic("🚪", -230, -190, 230).Comes(.3f))),
            ("ladybird", "There was a ladybird on a leaf.", View(Place.Garden, 1.6f, 0, 60, Pic("🍃", 0, -60, 1000), Pic(Ladybird, 60, 60, 420).Moves(-160, -60, .2f, 2)), null),
            ("worm", "There was a worm. Which end says hello?", InTheEarth(AsOne(Pic(Worm, 0, -60, 620), Pic("🎩", -105, 215, 170), Pic("🎩", 200, -340, 170).Turned(180)).Wobbles(6, .2f)),
                View(Place.Garden, Mood.Rain, 1.6f, 0, 60, Pic(Worm, 0, 0, 780).Wobbles(8, .1f), Pic("🕶️", -180, 180, 290).Comes(.2f))),
            ("cricket", "There were two crickets. They were shy.", View(Place.Garden, Mood.Evening, 1.7f, 60, 170, Pic(Peeping, -200, 75, 640).Bobs(0, 40, .3f), Pic(Peeping, 380, 75, 640).Bobs(0, 40, .7f),
                    Cut("M -760 250 C -700 20 -420 -30 0 -20 C 420 -30 640 60 800 250 C 560 430 -500 430 -760 250 Z", 0, "#8FD65C", "#4F9A3C"), Stroke("M -740 250 Q 0 170 780 250", 14, "#D3F0A0")),
                View(Place.Garden, Mood.Night, 1.7f, 60, 170, Friend("🦗", -380, Pose.Sing, 1.2f).Feels(Feeling.Shy), Friend("🦗", 340, Pose.Sing, 1.2f).Feels(Feeling.Shy), Pic("🎶", 0, 250, 300).Comes(.2f))),
            ("scorpion", "There was a scorpion. I ran home!", Page(Place.Garden, Pic("🪨", 800, -150, 420), Pic(Scorpion, 460, -130, 480), Friend("jun", -60, Pose.Run, 1.15f).Feels(Feeling.Scared).Moves(-480, -345, .1f, 1.6f)),
                Page(Place.Garden, Cut("M -900 -230 L -580 -480 L -260 -230 Z", 20, "#E0703F", "#B5482A"), Box(-580, -60, 540, 580, 0, "#FFF1D6", "#F0CFA0"), Near("open door", -580, -70, 560),
                    Friend("jun", -600, Pose.Wave, .8f).Feels(Feeling.Worried), Pic(Scorpion, 360, -60, 680).Hops())),
            ("bee", "The bee flew away with my cake.", Page(Place.Garden, Friend("jun", -560, Pose.Shout, 1.15f).Feels(Feeling.Surprised), AsOne(Friend("🐝", 240, Pose.Fly, 1.1f, 60), Pic("🍰", 240, -80, 330).Floating()).Moves(160, 60, .2f, 2)), null),
            ("butterfly", "There were wings as blue as the sky.", View(Place.Garden, 1.5f, 0, 60, Pic(Butterfly, 0, 0, 900).Bobs(0, 50, .2f).Bobs(0, 50, 1.2f)), null),
            ("mosquito", "There was a mosquito. Ouch!", Page(Place.Garden, Friend("jun", -260, Pose.Nose, 1.25f), Pic("🦟", 800, 300, 400).Moves(280, 130, .1f, 1)),
                View(Place.Garden, 1.5f, 200, 60, Friend("jun", -160, Pose.Stand, 1.6f, -560).Feels(Feeling.Sad).OnFace(Pic("🔴", 0, 0, 0), 0, .16f).Meant(), Pic("🦟", 560, 100, 380).Moves(800, 400, .3f, 2))),
            ("caterpillar", "The caterpillar crawled up my arm.", View(Place.Garden, 1.5f, 0, 60, Friend("jun", 0, Pose.Point, 1.6f, -550).Meant(), Pic("🐛", -235, 5, 240)),
                View(Place.Garden, 1.5f, 200, 60, Friend("jun", 0, Pose.Point, 1.6f, -550).Feels(Feeling.Laughs).Meant(), Pic("🐛", -235, 5, 240))),
        ],
        ("She needed eight shoes for the party.", "spider", "Count the legs!"),
        ("My sandwich was gone. They carried it away.", "ant", "They're small and strong."),
        ("It tickled my arm. One day it will fly!", "caterpillar", "It eats leaves."),
        ("She went for a walk, and she was still at home!", "snail", "She carries her house."),
        ("It carried its tail over its head. We said hello from far away.", "scorpion", "It lives in hot places."),
        ("It was long and pink, and it had no face.", "worm", "It makes good earth."),
        ("Zzz … Now I have a red spot on my nose.", "mosquito", "It's thin, and it bites."),
        ("They sing with their wings. That's true!", "cricket", "Listen in the grass."));

    /// <summary>
    /// V5 counts on five colours: the stairs read Shoes[0] to Shoes[4] directly, and the centipede
    /// takes its numbers % 5. With fewer entries both would run past the end of the array; a sixth
    /// would not be seen.
    /// </summary>
    static readonly Sprite[] Shoes = [.. new[] { "#F2453D", "#FFC629", "#3FA9FF", "#54B948", "#F06BB5" }.Select(colour => Dyed("👞", colour))];

    // It lies on two posts, with the sole to the sky.
    static Node UnderTheShoe(float x, float size) => AsOne(
    [
        Plank(-400, -120, 44, 540), Plank(400, -200, 44, 380),
        .. Five.Select((animal, i) => Pic(animal, (i - 2) * 160, -265, 255)),
        Pic(Shoe, 0, 70, 980).Floating().Turned(180),
    ]).Sized(size).At(x, 0);

    /// <summary>
    /// Each door has two pictures: Seen goes with the question, and Then follows the right card.
    /// Furniture that stays has the same coordinates in both, such as the kitchen table at x + 130
    /// = 0, so that it doesn't jump. The centipede is built from i = 10 down to 0, so the segments
    /// nearest the head come last and lie over those behind. Each segment has shoes i % 5 and (i +
    /// 2) % 5, which never have the same number. At the last door the shoe goes from 0 to 200 and
    /// shrinks, which leaves the left side to the fox.
    /// </summary>
    public Node V5()
    {
        // The same two constants are the answers in the table, the identifiers of the cards and
        // the words printed on them, so an answer cannot differ from its card by a letter. The
        // third text goes with every question, and the part speaks it after a wrong card.
        const string was = "there was", were = "there were", no = "Count them: one, or more than one?";
        // Moves the pictures of the first four doors to the left, as the cards then stand on the
        // right at 810. The later doors don't use it, because their cards lie at both edges and
        // the middle is free. If indoors changes, the pictures of the doors it gains or loses have
        // to move too.
        const float x = -130;
        // So many doors have both words on the right. Later they lie on both sides.
        const int indoors = 4;
        (string Before, string After, string Answer, string Reply, Node Seen, Node Then)[] doors =
        [
            ("Behind the first door", "one tired ant.", was, "There was an ant in bed.",
                Page(Place.Bedroom, Near("open door", x, -40, 760), Friend("🐜", x, Pose.Stand, .8f).Feels(Feeling.Tired)),
                Page(Place.Bedroom, Mood.Night, InBed(x, -100, 900, Pic(Doing("🐜", Pose.Sleep), x - 80, -20, 430)), Pic("💤", x + 260, 230, 200).Comes(.2f))),
            ("In the kitchen", "four pots.", were, "There were beans in all of them.",
                Page(Place.Kitchen, [Pic(Scorpion, -730, -180, 420), Table(x + 130, Ground, 1100, 190), .. SideBySide(4, 262).Select(at => Pic("boiling-pot", x + 130 + at, -35, 270))]),
                Page(Place.Kitchen,
                    [Pic(Scorpion, -730, -180, 420).Hops(), Table(x + 130, Ground, 1100, 190), .. SideBySide(4, 262).Select(at => Pic("boiling-pot", x + 130 + at, -35, 270)),
                        .. SideBySide(4, 262).Select((at, i) => Pic("🫘", x + 130 + at, 130, 170).Bobs(0, 110, .1f + i * .15f, .4f))])),
            ("On the stairs", "lots of shoes.", were, "They all belonged to one centipede.",
                Page(Place.LivingRoom, [Pic("stairs", x, -35, 930), .. Enumerable.Range(0, 5).Select(i => Pic(Shoes[i], x - 311 + i * 144, -193 + i * 93, 232))]).Bare(),
                Page(Place.LivingRoom,
                [
                    .. Enumerable.Range(0, 11).Reverse().Select(i => AsOne(
                        Pic(Shoes[i % 5], -480 + i * 92, -228, 130),
                        Pic(Segments[i % 2], -520 + i * 92, -140, 200),
                        Pic(Shoes[(i + 2) % 5], -530 + i * 92, -262, 150)).Bobs(0, 34, .1f + i * .12f, .35f)),
                    // It is a cousin of the caterpillar.
                    Pic(Dyed(CaterpillarsHead, "#E8743A"), -480, 30, 640),
                ]).Bare()),
            ("In the bathroom", "a very clean worm.", was, "Oh! Close the curtain, please.",
                Page(Place.Bathroom, Pic(Worm, x, 70, 420).Hops(), Furniture("bath", x, -240, 1.5f)).Bare(),
                Page(Place.Bathroom, Pic(Worm, x - 170, 20, 500).Floating().Wobbles(6, .2f), Furniture("bath", x, -240, 1.5f), Cord("#8FA3B8", 16, new(-760, 262), new(480, 262)),
                    AsOne(Enumerable.Range(0, 7).Select(i => Box(i * 84, -30, 104, 590, 40, i % 2 == 0 ? "#7CCBF8" : "#B5E3FB", i % 2 == 0 ? "#4AA6DE" : "#85C9EE"))).At(700, 0).Moves(-60, 0, .2f, 1)).Bare()),
            ("At school", "seven bees.", were, "They only learned the letter B.",
                Page(Place.Classroom, [Friend("owl", -470, Pose.Explain, 1.1f).FacingRight(), .. InRows(7, 4, 235, 250, 200, -50).Select((at, i) => Pic("🐝", at.X, at.Y, 220).Bobs(0, 30, i * .1f))]),
                Page(Place.Classroom, [Text("B", 250, 0, 130, 400, color: Color.White, weight: 800), Friend("owl", -500, Pose.Head, 1.1f).Feels(Feeling.Surprised), .. SideBySide(7, 132).Select((at, i) => Pic("🐝", 215 + at, -200, 170).Bobs(0, 40, i * .1f))])),
            ("In the shop", "one last leaf.", was, "A caterpillar wanted it.",
                Page(Place.Shop, Plank(-430, 90, 420, 34), Plank(430, 90, 420, 34), Friend("mouse", 0, Pose.Shrug, 1.1f, -290).Feels(Feeling.Worried), Table(0, Ground, 1000, 220), Pic(SingleLeaf, -300, -40, 290).Turned(50)).Bare(Furnishing.Shelf),
                Page(Place.Shop, Friend("🐛", -130, Pose.Stand, 1.45f).FacingRight().Feels(Feeling.Yummy), Pic(SingleLeaf, 340, -160, 430).Turned(40).Wobbles(12, .3f)).Bare(Furnishing.Shelf)),
            ("At the theatre", "two crickets.", were, "There were flowers for them.",
                Page(Place.Theatre, Friend("🦗", -300, Pose.Bow, 1.1f), Friend("🦗", 300, Pose.Bow, 1.1f)),
                Page(Place.Theatre, Friend("🦗", -300, Pose.Cheer, 1.1f), Friend("🦗", 300, Pose.Cheer, 1.1f), Pic("💐", 0, 700, 330).Moves(0, -190, .1f, .6f), Pic("🌹", -550, 700, 230).Moves(-550, -230, .3f, .6f), Pic("🌹", 550, 700, 230).Moves(550, -230, .5f, .6f))),
            ("At the doctor's", "a spider with a cold.", was, "Eight feet, and all of them cold!",
                Page(Place.Hospital, Friend("🕷️", 0, Pose.Stand, 1.4f).Feels(Feeling.Sick), Pic("tissue", 460, -270, 240)),
                Page(Place.Hospital, Shod("🧦", 0, -60, 960))),
            ("And at the end", "a big blue roof.", was, "It was my shoe!",
                Page(Place.Forest, Mood.Rain, UnderTheShoe(0, 1.1f)),
                Page(Place.Forest, Mood.Rain, UnderTheShoe(200, .95f), FoxInOneShoe(-440, Pose.Kneel, 1).Feels(Feeling.Surprised))),
        ];
        // The order decides where the cards lie: number 0, "there were", is the upper one at first
        // and the left one later. It has no bearing on which answer is right.
        string[] words = [were, was];
        // Kept in an array because each of these nodes is used twice: it hangs in its door's
        // scene, and ComesAlive in the gap names it in Does. Calling Later again in each place
        // would not ensure that both mean one and the same node.
        Node[] then = [.. doors.Select(d => Later(d.Then))];
        // The lists follow doors or words entry by entry. The part reads correctData[questionNum],
        // and its Lacks reports a list of replies shorter than the problems. In an answer such as
        // "there was,gap" the card stands before the comma and the place after it, so the second
        // half has to stay equal to the name of the Group below.
        var part = new C8_L06_V5
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            problems = [.. doors.Select(d => Ask($"{d.Before} … {d.After}", $"{d.Answer},gap", no))],
            correctData = [.. doors.Select(d => new Data { txt = [d.Reply], sound = [Spoken(d.Reply)] })],
            dragItems = [.. words.Select(w => new Card { _identifier = w })],
            dragItemList = [.. words.Select(w => DragCard(w, 250, 216, longest: 10))],
        };
        // The height of the sentence and the middle of its open place; the texts on both sides are
        // reckoned from gap. The place is 300 wide and reaches from -90 to 210. The left text ends
        // at 60 - 168 = -108 and the right one starts at 60 + 168 = 228, which leaves 18 on either
        // side.
        const float line = 458, gap = 60;
        // The part shows and hides the answer with Child(questionNum), so the texts must be the
        // first nodes in here and keep the order of doors. The empty "right" comes after them and
        // so doesn't shift their numbers. Each text carries a ComesAlive that ties the door's
        // first picture to its second, so showing the word is also what sets the scene going.
        PlacesFor(part, Group("gap", gap, line, 300, 92,
        [
            new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow },
            .. doors.Select((d, i) => Later(Text(d.Answer, 52, 0, 0, 290, color: Color.Green.Darker(.3f), weight: 800).With(new ComesAlive { Waits = d.Seen, Does = then[i] }))),
            Later("right", AsOne()),
        ]));
        // PlacesFor has to run before this, since the gap is taken from slotItemList[0]. Under
        // "intro" the part needs two children of its own, "intro" and "slot", each with one child
        // for every question; the "open" groups are empty, but Lacks counts them and CorrectAnswer
        // hides them by number. The paper comes before the words and the gap, and the cards come
        // last, so that a dragged card lies over everything. For the first four doors the cards
        // are at (810, 130) and (810, -110), and from the fifth on at (-810, 0) and (810, 0).
        return On(Place.Forest, Scene(part,
            new Node("intro")
            {
                With =
                {
                    new Node("intro") { With = { doors.Select((d, i) => Later(new Node($"door {i + 1}") { With = { d.Seen, then[i] } }.Fill())) } }.Fill(),
                    Group("slot", 0, 0, 0, 0, doors.Select(_ => Group("open", 0, 0, 0, 0))),
                },
            }.Fill(),
            Panel("paper", gap + 25, line, 1370, 116, "#FFFDF5"),
            WithEachQuestion(doors.Select(d => AsOne(
                Text(d.Before, 47, gap - 168 - 250, line, 500, align: Align.Right, weight: 800),
                Text(d.After, 47, gap + 168 + 280, line, 560, align: Align.Left, weight: 800)))),
            part.slotItemList[0],
            Group("cards", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card).With(new MovesWithQuestions { At = [.. doors.Select((_, door) => (Vector2?)(door < indoors ? new(810, 130 - i * 240) : new(i * 1620 - 810, 0)))] })))));
    }
}
