/*
 * Holds the two weeks that are looked back on: V4, where twelve events are told and eight of them
 * asked about, and V5, where Rabbit's diary is first read day by day and then searched. The small
 * methods Cooks, Rains, Paints, Visits and Helps draw one day each, and build new nodes at each
 * call because a day is shown in several places. V5 hands its finished plan of cards to
 * WhoAndWhat, which puts a second quiz in its place, where a pronoun and a verb together make the
 * answer. Day names, pronouns and verbs are the keys that join questions to cards.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What everybody did last week, and Rabbit's diary.
public sealed partial class C8_L03
{
    // A dry friend: the stick is in the hands, and its roof above the head.
    static Node Umbrella(string who, float x, float y = Ground, string umbrella = "☂️") => AsOne(Pic(umbrella, x, y + 560, 640).Floating(), Friend(who, x, Pose.Beg, .85f, y));

    /// <summary>
    /// Each event has its word, its sentence, a first page and a second page or null. The clues at
    /// the end describe the second page, such as the kite in the tree for "climbed", so the eight
    /// words asked there have one; listened, played and cleaned have null and are not asked.
    /// Rabbit's door is half painted by a mask: the group is centred at 165 and 350 high, so it
    /// shows -10 to 340, and the blue door inside at -175 lands on 165 - 175 = -10, exactly over
    /// the plain one. Move one door and the other must follow.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L03_V4(), Place.Playground,
        ("Last week was busy. Who did what?", Page(Place.Playground, Friend("jun", -480, Pose.Think, 1.2f), Friend("mei", 0, Pose.Count, 1.2f), Friend("fox", 500, Pose.Shrug, 1.15f))),
        [
            ("danced", "Fox danced on the table.",
                Page(Place.LivingRoom, Table(0, Ground, 1000, 200), Friend("fox", 0, Pose.Dance, .9f, -140)).Bare(),
                Page(Place.LivingRoom, Table(0, Ground, 1000, 200), Friend("fox", 0, Pose.Dance, .9f, -140), Pic("🥛", -360, -55, 190).Hops(), Pic("🥛", 360, -55, 190).Hops(.4f), Friend("🐈", 640, Pose.Run, .8f).Walks(1200, .4f)).Bare()),
            ("climbed", "Panda climbed a ladder.",
                Page(Place.Garden, Friend("panda", 0, Pose.Climb, 1)),
                Page(Place.Park, Near("oak", 200, 110, 1000), Pic("🪁", 330, 260, 300).Rocks(8), Friend("panda", -80, Pose.Climb, .9f))),
            ("cooked", "Dad cooked for twelve.",
                Page(Place.Kitchen, [Friend("dad", 420, Pose.Cook, 1.1f), .. Bowls(-460)]), Page(Place.Kitchen, Friend("dad", -60, Pose.Hold, 1.15f, holds: "🥢"), Pic("🍜", 360, -200, 400))),
            ("listened", "Grandpa listened to the radio.",
                Page(Place.LivingRoom, Friend("grandpa", -260, Pose.Listen, 1.2f), Pic("📻", 360, -140, 460).Wobbles(4, .3f)), null),
            ("painted", "Rabbit painted her door.",
                Page(Place.Garden,
                    Pic("🚪", 330, -10, 700),
                    Group("paint", 330, 165, 700, 350, new Mask(), Pic(Dyed("🚪", "#4C9BEF"), 0, -175, 700).Floating()),
                    Friend("rabbit", -90, Pose.Wave, 1.15f, holds: "🖌️").FacingRight()),
                Page(Place.Garden, Pic(Dyed("🚪", "#4C9BEF"), 220, -10, 700), Friend("rabbit", -200, Pose.Shrug, 1.2f).Feels(Feeling.Surprised).OnFace(Pic(Dyed("💥", "#4C9BEF"), 0, 0, 0), -.05f, .5f))),
            ("played", "Jun played the guitar.",
                Page(Place.SchoolYard, Friend("jun", 0, Pose.PlayTheGuitar, 1.25f)), null),
            ("washed", "Zarir washed his cards.",
                Page(Place.Bathroom, Friend("zarir", 0, Pose.Wash, 1.2f)),
                Page(Place.Garden, [Box(0, 250, 2000, 12, 6, Color.White), .. SideBySide(4, 330).Select((x, i) => Pic("🃏", x + 160, 90, 300).Floating().Wobbles(5, .2f + i * .2f)), Friend("zarir", -640, Pose.Shrug, .95f).Feels(Feeling.Sad)])),
            ("watched", "Owl watched the stars.",
                Page(Place.Night, Friend("owl", -260, Pose.UseATelescope, 1.2f).FacingRight(), Pic("⭐", 420, 250, 200)),
                Page(new Backdrop(Place.Hills, Mood.Night), Pic("🌕", 250, 300, 300), Friend("owl", -260, Pose.UseATelescope, 1.2f).FacingRight().Feels(Feeling.Tired))),
            ("visited", "Mei visited the doctor.",
                Page(Place.Hospital, Friend("mei", -330, Pose.Stand, 1.2f).Feels(Feeling.Sick), Friend("👩🏻‍⚕️", 330, Pose.Wave, 1.15f)),
                View(new(Place.Hospital), 1.3f, 0, 40, Friend("mei", -270, Pose.Mouth, 1.1f).Feels(Feeling.Surprised), Friend("👩🏻‍⚕️", 290, Pose.Hold, 1.15f, holds: "🔦"))),
            ("cleaned", "Mum cleaned the windows.",
                Page(Place.Room, Pic("🪟", 300, 80, 620).Floating(), Friend("mum", -330, Pose.Hold, 1.15f, holds: "🧽"), Pic("✨", 420, 230, 260).Comes(.5f)).Bare(), null),
            ("helped", "Bear helped a snail across the road.",
                Page(Place.Street, Pic("crossing", 60, -210, 1100).Floating(), Pic("🚗", -760, -120, 400), Friend("bear", -260, Pose.PointUp, 1.05f, holds: "🛑"), Friend("snail", 330, Pose.Walk, 1.2f)),
                Page(new Backdrop(Place.Street, Mood.Night), Friend("bear", 0, Pose.Sleep, 1.2f), Friend("snail", 60, Pose.Cheer, 1, -20).Floating().Meant())),
            ("rained", "And on Sunday it rained and rained.",
                Page(new Backdrop(Place.Playground, Mood.Rain), Umbrella("mei", -420), Umbrella("pip", 60), Umbrella("panda", 500)),
                Page(new Backdrop(Place.Park, Mood.Rain), Pic("🧺", -200, -130, 460), Pic("🥪", 260, -190, 200), Friend("🦆", 560, Pose.Cheer, .9f), Flat("water", 0, -430, 2000, 460, "#5CC4F0C0", 0))),
        ],
        ("He can't play with them now. They're wet!", "washed", "Who loves cards?"),
        ("The moon, Mars, the moon again … / Who was up all night?", "watched", "She's awake at night."),
        ("The snail was safe after three hours. Who was so kind?", "helped", "He's big, brown and kind."),
        ("The door is blue now, and so is her nose.", "painted", "Look for long ears."),
        ("The picnic was under water.", "rained", "Look up at the sky!"),
        ("\"Open your mouth and say ah!\"", "visited", "She was ill on Monday."),
        ("The glasses jumped, and the cat ran away.", "danced", "He was on a table."),
        ("He wanted to reach the kite in the tree.", "climbed", "He's black and white."));

    // Twelve of them on a long table.
    static IEnumerable<Node> Bowls(float x) => [Table(x, Ground, 840, 190), .. InRows(12, 4, 195, 110, x, 10).Select((at, i) => Pic("🍜", at.X, at.Y, 180).Floating().Comes(i * .08f))];

    /// <summary>
    /// Called for the photo on Monday's card, for Monday's page and again in WhoAndWhat, which adds
    /// Mouse at -620, so the left side has to stay free.
    /// </summary>
    static Node Cooks() => Page(Place.Kitchen, Friend("rabbit", -100, Pose.Cook, 1.2f), Pic("🥕", 560, -270, 240));

    /// <summary>
    /// Tuesday's page. WhoAndWhat adds a duck at 700, to the right of Rabbit at 320, so that edge
    /// is kept empty.
    /// </summary>
    static Node Rains() => Page(new Backdrop(Place.Garden, Mood.Rain), Umbrella("mouse", -260), Friend("rabbit", 320, Pose.Shrug, 1.2f).Feels(Feeling.Surprised));

    /// <summary>
    /// Nine boards, the first five red and the last four still cream, so the fence is seen half
    /// done. The rails come after the boards in the list and so lie across them, and the painters
    /// come last, in front of both. WhoAndWhat puts a cat at 760, beyond Mouse at 420.
    /// </summary>
    static Node Paints() => Page(Place.Farm,
    [
        .. SideBySide(9, 200).Select((x, i) => Box(x, -150, 110, 420, 50, i < 5 ? "#F0555A" : "#FFF6E4", i < 5 ? "#C93A44" : "#E2D2B4")),
        Box(0, -60, 1800, 60, 20, "#FFF6E4", "#E2D2B4"), Box(0, -240, 1800, 60, 20, "#FFF6E4", "#E2D2B4"),
        Friend("rabbit", -160, Pose.Wave, 1.1f, holds: "🖌️"), Friend("mouse", 420, Pose.Wave, 1.15f, holds: "🖌️"),
    ]);

    /// <summary>
    /// Pip at 400 stands in the doorway, which is centred at 420 and 620 wide, so the two have to
    /// move together. WhoAndWhat hangs a balloon at 720, by the right edge of the door.
    /// </summary>
    static Node Visits() => Page(Place.Room, Stretched("scenery/open door", 420, 30, 620, 840), Friend("pip", 400, Pose.Hold, 1.1f, holds: "🎂"), Friend("rabbit", -480, Pose.Cheer, 1.1f), Friend("mouse", -90, Pose.Clap, 1.1f));

    /// <summary>
    /// The left side is free because WhoAndWhat lets a sunflower come up there, at -640.
    /// </summary>
    static Node Helps() => Page(Place.Garden, Friend("zarir", -120, Pose.Dig, 1.2f), Pic("🌱", 470, -230, 300).Hops());

    /// <summary>
    /// Acts is a function and not a node because a day is drawn at least twice, small on its card
    /// and large on its own page, and each place needs nodes of its own. Later is what comes alive
    /// after a right answer; where it is null, Acts is played once more.
    /// </summary>
    public Node V5()
    {
        (string Day, string Line, Func<Node> Acts, Node? Later)[] week =
        [
            ("Monday", "Rabbit cooked carrot soup.", Cooks,
                Page(Place.Kitchen, Friend("rabbit", 0, Pose.Cheer, .9f, -20).Floating().Meant(), Pic("boiling-pot", 0, -80, 860))),
            ("Tuesday", "It rained all day.", Rains,
                Page(new Backdrop(Place.Street, Mood.Rain), [Flat("water", 0, -430, 2000, 430, "#5CC4F0C0", 0), .. new[] { "rabbit", "mouse", "zarir" }.Select((who, i) => AsOne(Friend(who, (i - 1) * 540, Pose.Shoulders, 1.15f).Feels(Feeling.Sad), Pic("💦", (i - 1) * 540 + 130, 330, 200).Floating()))])),
            ("Wednesday", "Rabbit and Mouse painted the fence.", Paints, null),
            ("Thursday", "Pip visited them with a cake.", Visits,
                Page(Place.Room, new[] { "rabbit", "pip", "mouse" }.Select((who, i) => Friend(who, (i - 1) * 520, Pose.Eat, 1.25f, holds: "🍰").Feels(Feeling.Yummy)))),
            ("Friday", "They cleaned their teeth for an hour.", () => Page(Place.Bathroom, Friend("rabbit", -300, Pose.BrushTeeth, 1.2f), Friend("mouse", 300, Pose.BrushTeeth, 1.3f), Pic("🫧", 0, 260, 240)),
                Page(Place.Bathroom, [.. SideBySide(5, 400).Select((x, i) => Pic("🫧", x, 260 - i % 2 * 330, 420).Floating()), Friend("rabbit", -60, Pose.Shrug, 1.35f).OnFace(Pic("🫧", 0, 0, 0), .28f, .8f)])),
            ("Saturday", "Zarir helped in the garden.", Helps,
                Page(Place.Garden, Friend("zarir", -60, Pose.Cheer, 1.35f).InAHole(), Pic("🪱", 430, -250, 330).Hops(), Pic("🌻", -640, -60, 620))),
            ("Sunday", "Rabbit danced in her sleep.", () => Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("rabbit", 0, Pose.Dance, 1.2f).Feels(Feeling.Asleep), Pic("💤", 400, 300, 200)), null),
        ];
        // The cards stand four above three. The first row is (i - 1.5) * 465, from -697.5 to 697.5
        // at height 235, and the second (i - 5) * 465, so -465, 0 and 465 at height -145. With
        // cards of 440 by 360 this leaves 25 between neighbours and 20 between the rows, so a
        // larger card needs larger steps too.
        const float wide = 440, high = 360;
        (float X, float Y)[] places = [.. week.Select((_, i) => i < 4 ? ((i - 1.5f) * 465, 235f) : ((i - 5f) * 465, -145f))];
        // Made into an array at once, so that the card's ComesAlive and the "again" holder below
        // share one node for each day. Wednesday and Sunday have no page of their own here and get
        // a new one from Acts.
        Node[] again = [.. week.Select(w => Later(w.Later ?? w.Acts()))];
        // The sentences, clips, cards and panels are all made from week in its order, so one index
        // means one day throughout. The questions are not in that order and name their day
        // instead, spelled as in the table. Wednesday and Sunday are not asked here; Wednesday's
        // fence has its question in WhoAndWhat.
        var part = new C8_L03_V5
        {
            contentList = [.. week.Select(w => w.Line)],
            clipList = Spoken(week.Select(w => w.Line)),
            cards = [.. week.Select(w => new Card { _identifier = w.Day })],
            cardTransList = [.. week.Select((w, i) => Panel(w.Day, places[i].X, places[i].Y, wide, high, Color.White,
                RightMark(wide, high).With(new ComesAlive { Does = again[i], Stays = false }),
                Group("day", 0, 0, wide, high, Photo(w.Acts(), 0, -42, wide - 24), Flat("head", 0, 132, wide - 24, 80, Color.Red, 30), Text(w.Day, 56, 0, 132, wide - 30, color: Color.White, weight: 800)),
                WrongSign(220)))],
            problems =
            [
                Ask("When did Rabbit need a big pot?", "Monday").Reply("Look at the plan again."),
                Ask("When was everybody wet?", "Tuesday"),
                Ask("On which day did a raccoon dig?", "Saturday"),
                Ask("There was cake! Which day was it?", "Thursday"),
                Ask("Toothpaste everywhere! Which day was that?", "Friday"),
            ],
        };
        // Kept in a variable because two places need this very node: the scene that shows it and
        // the Instead in WhoAndWhat that takes its place.
        var plan = Group("plan", 0, 0, 0, 0, part.cardTransList);
        // Set after the part is made, since the second quiz needs the plan and the plan needs the
        // part's panels.
        part.nextquiz = Later(WhoAndWhat(plan));
        // The second quiz is both a field of the part and a child of its scene, as are the panels
        // through the plan.
        return On(Place.Room, Scene(part,
            plan,
            new Node("again") { With = { again } }.Fill(),
            new Node("schedule")
            {
                With = { week.Select((w, i) =>
                {
                    // A new page from Acts, since the one on the card is already in use as a
                    // photo, with the name of the day laid on top.
                    var page = w.Acts().With(Panel("day", 700, 430, 400, 110, Color.Red, Text(w.Day, 64, 0, 0, 390, color: Color.White, weight: 800)));
                    // Monday's page is left as it is, to be there at the start; the other six
                    // wait.
                    return i == 0 ? page : Later(page);
                }) },
            }.Fill(),
            part.nextquiz));
    }

    // The plan is gone: who was it, and what happened?
    static Node WhoAndWhat(Node plan)
    {
        (string Name, Sprite Picture)[] who = [("she", Doing("mei", Pose.Stand)), ("he", Doing("jun", Pose.Stand)), ("it", "☁️"), ("they", They)];
        (string Name, Sprite Picture, Node Again)[] what =
        [
            ("helped", Doing("zarir", Pose.Dig), Later(Helps().With(Pic("🌻", -640, -90, 520).Comes(.3f)))),
            ("rained", PictureOf("rained"), Later(Rains().With(Friend("🦆", 700, Pose.Cheer, .8f)))),
            ("visited", Doing("pip", Pose.Hold, "🎂"), Later(Visits().With(Pic("🎈", 720, 160, 330).Comes(.3f)))),
            ("cooked", Doing("rabbit", Pose.Cook), Later(Cooks().With(Friend("mouse", -620, Pose.Eat, 1.2f, holds: "soup")))),
            ("painted", Doing("mouse", Pose.Paint), Later(Paints().With(Friend("🐈", 760, Pose.Sit, .8f)))),
        ];
        // One hint for all five questions. It sends the thought to the person, because the pronoun
        // is the half that the clue doesn't always tell.
        const string no = "Think of the plan: who was it?";
        // An answer is two card names with a comma and no space between, the pronoun first, as in
        // "she,cooked". Names must be unique across both rows, as they share one list of cards.
        // The panels follow the same order, four pronouns and then five verbs, so index 4 is
        // "helped" in both lists. Zip stops at the shorter side, so a new word also needs the
        // number in its SideBySide raised, or its panel would be missing without any error.
        var part = new C8_L03_V5_twocardpart
        {
            cards = [.. who.Select(w => w.Name).Concat(what.Select(w => w.Name)).Select(name => new Card { _identifier = name })],
            cardTransList =
            [
                .. who.Zip(SideBySide(4, 345), (w, x) => Said(w.Name, w.Picture, x + 40, 260, "#FFF3C4")),
                // What was done is done again.
                .. what.Zip(SideBySide(5, 368), (w, x) => Said(w.Name, w.Picture, x, -125, Color.White, w.Again)),
            ],
            problems =
            [
                Ask("Soup! Who did it, and what?", "she,cooked", no).Reply("She cooked on Monday."),
                Ask("Umbrellas up!", "it,rained", no).Reply("It rained on Tuesday."),
                Ask("Four hands, two brushes, one fence.", "they,painted", no).Reply("They painted on Wednesday."),
                Ask("Zarir and a spade.", "he,helped", no).Reply("He helped on Saturday."),
                Ask("Pip and a cake at the door.", "she,visited", no).Reply("She visited them on Thursday."),
            ],
        };
        // The Again nodes were made once in the table, so the ones put in the tree here are the
        // same that the verb cards start.
        return Scene(part, [new Instead { of = plan }, .. part.cardTransList, new Node("again") { With = { what.Select(w => w.Again) } }.Fill()]);

        // Pronoun cards come without again and so get a right mark and nothing more; verb cards
        // also play their scene.
        static Node Said(string name, Sprite picture, float x, float y, Color colour, Node? again = null) => Panel(name, x, y, 350, 350, colour,
            RightMark(350, 350).With(again is null ? null : new ComesAlive { Does = again, Stays = false }),
            Group("card", 0, 0, 350, 350, Pic(picture, 0, 42, 240), Text(name, 70, 0, -118, 330, weight: 800)),
            WrongSign(200));
    }
}
