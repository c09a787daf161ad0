/*
 * Builds the scenes of two quizzes about last week. V4 pairs twelve deeds with pictures and asks
 * about eight of them. V5 tells Rabbit's week from one table of seven days, asks which day was
 * meant, and then hands over to WhoAndWhat, where a pronoun and a verb together make the answer.
 * The small methods for single days are shared by V5 and WhoAndWhat, so a change to one shows in
 * both. Names tie the pieces together: the answer in a question must equal the name of a card,
 * letter for letter.
 */
namespace Kestova.Camps;

// What everybody did last week, and Rabbit's diary.
public sealed partial class C8_L03
{
    /// <summary>
    /// Each entry has a name, a sentence, a picture and perhaps a second picture; each question
    /// gives its text, the name of its entry and a clue. The four entries with null (cooked,
    /// painted, played, cleaned) are just those that no question asks for, so a new question about
    /// one of them calls for a second picture too. RightReplies follows the order of the questions
    /// and not of the entries: the second reply is about the cards because the second question is
    /// "washed".
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L03_V4(), Place.Playground,
        ("Last week was busy. Who did what?", Page(Place.Playground, Friend("jun", -600, Pose.Think, 1.2f), Pic(LastWeek, 0, -30, 720), Friend("fox", 600, Pose.Shrug, 1.15f))),
        [
            ("danced", "Fox danced on the table.",
                View(Place.LivingRoom, Mood.Evening, 1.35f, 0, 70, Table(0, -430, 1100, 200), Friend("fox", 0, Pose.Dance, 1.05f, -235), Pic("🥛", -400, -150, 200).Hops(), Pic("🥛", 400, -150, 200).Hops(.4f)).Bare(),
                Page(Place.LivingRoom, Table(0, Ground, 1000, 200), Friend("fox", 0, Pose.Dance, .9f, -140), Pic("🥛", -360, -55, 190).Hops(), Pic("🥛", 360, -55, 190).Hops(.4f), Friend("🐈", 600, Pose.Run, .7f).Walks(1200, .4f), Friend("mouse", 215, Pose.Dance, .6f, -140).Comes(.6f)).Bare()),
            ("climbed", "Panda climbed a ladder.",
                View(Place.Hills, Mood.Night, 1.35f, 0, 70, Pic("🌕", -560, 250, 330), Near("oak", 330, 70, 1060), Climber(10, -430, .92f)),
                Page(Place.Park, Near("oak", 320, 110, 1000), Pic("🪁", 490, 170, 300).Rocks(8), Pic("🦉", 430, 400, 230).Comes(.6f), Climber(10, Ground, .88f))),
            ("cooked", "Dad cooked for twelve.",
                View(Place.Kitchen, Mood.Day, 1.35f, 0, 70, [Friend("dad", -590, Pose.Cook, 1.25f, -430).FacingRight(), .. Bowls(480)]).Bare(), null),
            ("listened", "Grandpa listened to the radio.",
                View(Place.LivingRoom, Mood.Night, 1.35f, 0, 70, Friend("grandpa", -360, Pose.Listen, 1.35f, -430), Pic("📻", 380, -190, 560).Wobbles(4, .3f).Wobbles(4, 1)),
                View(Place.LivingRoom, Mood.Evening, 1.35f, 0, 70, Friend("grandpa", -300, Pose.Listen, 1.3f, -430).Feels(Feeling.Happy), Pic("📻", 330, -220, 480), Friend("mouse", 330, Pose.Sing, .85f, -115))),
            ("painted", "Rabbit painted her door.",
                Page(Place.Garden, Near("cottage", 330, 120, 980), Friend("rabbit", -160, Pose.Wave, 1.2f, holds: "🖌️").FacingRight(), Pic("🪣", -560, -230, 230)), null),
            ("played", "I played the guitar.",
                View(Place.LivingRoom, Mood.Evening, 1.35f, 0, 70, Friend("jun", -260, Pose.PlayTheGuitar, 1.35f, -430), Friend("🐕", 420, Pose.Sing, 1.1f, -430), Pic("🎶", 130, 330, 230)), null),
            ("washed", "Zarir washed his cards.",
                View(Place.Bathroom, 1.35f, 0, 70, Friend("zarir", -420, Pose.Hold, 1.4f, -430, "🧽"),
                    AsOne(new[] { 90, 330, 570 }.Select((x, i) => Pic("🃏", x, 20 + i % 2 * 40, 330).Turned(i * 12 - 12).Wobbles(6, .2f + i * .3f))),
                    Furniture("bath", 330, -430, 1.7f)).Bare(),
                Page(Place.Garden, [Box(0, 290, 2000, 12, 6, Color.White), .. SideBySide(3, 330).Select((x, i) => Pic(WetCard, x + 190, 130, 380).Wobbles(5, .2f + i * .2f)), .. SideBySide(3, 330).Select((x, i) => Pic("💧", x + 190, -160, 80).Moves(x + 190, -330, .3f + i * .3f)), Pic("🐦", 355, 365, 170).Comes(.6f), Friend("zarir", -470, Pose.Shrug, 1).Feels(Feeling.Sad)])),
            ("watched", "Owl watched the stars.", Stars(Mood.Night, Feeling.Happy, 190, 300, 170), Stars(Mood.Night, Feeling.Tired, 300, 190, 260).With(Pic("🛸", 480, -60, 330).Comes(.6f))),
            ("visited", "Mei visited the doctor.",
                View(Place.Hospital, 1.35f, 0, 70, Friend("mei", -330, Pose.Hold, 1.35f, -430, "🧸").Feels(Feeling.Sick), Friend("👨🏽‍⚕️", 360, Pose.Wave, 1.25f, -430)),
                View(Place.Hospital, 1.35f, 0, 70, Friend("mei", -330, Pose.Hold, 1.2f, -430, "🧸").Feels(Feeling.Sick), Friend("👨🏽‍⚕️", 330, Pose.Hold, 1.2f, -430, "🔦"), Pic("🐸", -330, 270, 190).Comes(.6f))),
            ("cleaned", "Mum cleaned the windows.",
                Page(Place.Room, Window(160, 90, 760), Friend("mum", -420, Pose.Wave, 1.15f, holds: "🧽").FacingRight(), Friend("🐦", 300, Pose.Wave, .9f, -190).Floating(), Pic("🫧", -200, 240, 200), Pic("🫧", 330, 330, 150)).Bare(), null),
            ("helped", "Bear helped a snail across the road.",
                View(Place.Street, Mood.Evening, 1.35f, 0, 70, Pic("crossing", 60, -210, 1100), Queue(), Friend("bear", -420, Pose.PointUp, 1.25f, -430, "🛑"), Friend("snail", 60, Pose.Walk, 1.3f, -430)),
                View(Place.Street, Mood.Night, 1.35f, 0, 70, Pic("crossing", 60, -210, 1100), Queue(), Pic("💤", 500, 150, 230),
                    Friend("bear", -420, Pose.PointUp, 1.25f, -430, "🛑").Feels(Feeling.Happy), Friend("snail", 60, Pose.Cheer, 1.3f, -430))),
            ("rained", "And on Sunday it rained and rained.",
                Page(Place.Playground, Mood.Rain, Under(Friend("mei", -650, Pose.Shelter, 1.1f)), Under(Friend("pip", -60, Pose.Shelter, 1.1f)), Under(Friend("panda", 620, Pose.Shelter))),
                Page(Place.Park, Mood.Rain, Pic("🦆", 430, 160, 330), Flat("water", 0, -200, 2000, 640, "#5CC4F0C0", 0),
                    Pic("🧺", -330, -200, 400), Pic("🥪", 90, -60, 230).Turned(20), Pic("🐠", 420, -110, 300).Moves(290, -80, .3f), Pic("🥪", 30, -310, 200).Turned(-20), Pic("🫧", -560, 0, 170))),
        ],
        ("The glasses jumped, and the cat ran away. Who was it?", "danced", "He was on a table."),
        ("His cards are wet. Who can't play now?", "washed", "Who loves cards?"),
        ("The singer was very small! Who could hear her?", "listened", "He has white hair."),
        ("One star, two stars … Who was up all night?", "watched", "She's awake at night."),
        ("He wanted the kite in the tree. Who went up to get it?", "climbed", "He's black and white."),
        ("\"Open your mouth and say ah!\" Who was ill?", "visited", "She has a teddy bear."),
        ("The snail was safe after three hours. Who was so kind?", "helped", "He's big, brown and kind."),
        ("The picnic was under water. What happened?", "rained", "Look up at the sky!"))
        .RightReplies("He danced, and so did Mouse.", "He washed his cards. Now they need to dry.", "He listened, and Mouse sang for him.", "She watched the stars, and somebody watched her.",
            "He climbed up, and there was Owl.", "She visited the doctor with her frog.", "He helped a snail, and the cars fell asleep.", "It rained, and a fish ate the picnic.");

    /// <summary>
    /// Both "helped" pictures use this, so the cars stand in the same place before and after the
    /// snail has crossed.
    /// </summary>
    static Node Queue() => AsOne(Pic("🚕", 790, -130, 420), Pic("🚗", 500, -190, 460));

    /// <summary>
    /// Draws one star for each size given. They step 215 to the right and alternate between two
    /// heights: three sizes give (130, 330), (345, 160) and (560, 330). A fourth would stand at
    /// (775, 160).
    /// </summary>
    static Node Stars(Mood hour, Feeling feeling, params float[] sizes) => View(Place.Mountains, hour, 1.35f, 0, 70,
        [Friend("owl", -330, Pose.UseATelescope, 1.4f, -430).FacingRight().Feels(feeling),
            .. sizes.Select((size, i) => Pic("⭐", 130 + i * 215, 330 - i % 2 * 170, size).Wobbles(9, .2f + i * .3f))]);

    // Twelve of them on three boards.
    static IEnumerable<Node> Bowls(float x) =>
    [
        .. new[] { -1, 1 }.Select(side => Plank(x + side * 400, -60, 36, 740)), .. new[] { -1, 0, 1 }.Select(row => Plank(x, row * 215 - 60, 860, 34)),
        .. InRows(12, 4, 195, 215, x, 45).Select((at, i) => Pic("🍜", at.X, at.Y, 190).Comes(i * .08f)),
    ];

    /// <summary>
    /// Like the other methods for single days, this builds a new page on every call, because the
    /// same day is needed in several places, each with its own additions. Monday is built three
    /// times: for the photo on its card, for the telling of the week and for the replay in
    /// WhoAndWhat.
    /// </summary>
    static Node Cooks() => Page(Place.Kitchen, Friend("rabbit", -100, Pose.Cook, 1.2f), Pic("🥕", 560, -270, 240));

    /// <summary>
    /// Only Mouse is put under cover; Rabbit stands in the rain, surprised. WhoAndWhat asks about
    /// this day with "Umbrellas up!", so the shelter has to stay in the picture.
    /// </summary>
    static Node Rains() => Page(Place.Garden, Mood.Rain, Under(Friend("mouse", -330, Pose.Shelter, 1.1f)), Friend("rabbit", 320, Pose.Shrug, 1.2f).Feels(Feeling.Surprised));

    /// <summary>
    /// Boards 0 to 4 are red and boards 5 to 8 are still cream like the rails, which makes a fence
    /// that is half painted. If the number of boards changes, the 5 has to be chosen again.
    /// </summary>
    static Node Fence() => AsOne(
    [
        .. SideBySide(9, 200).Select((x, i) => Box(x, -150, 110, 420, 50, i < 5 ? "#F0555A" : "#FFF6E4", i < 5 ? "#C93A44" : "#E2D2B4")),
        Box(0, -60, 1800, 60, 20, "#FFF6E4", "#E2D2B4"), Box(0, -240, 1800, 60, 20, "#FFF6E4", "#E2D2B4"),
    ]);

    /// <summary>
    /// Two friends with one brush each: the question "Four hands, two brushes, one fence." counts
    /// on it.
    /// </summary>
    static Node Paints() => Page(Place.Farm, Fence(), Friend("rabbit", -160, Pose.Wave, 1.1f, holds: "🖌️"), Friend("mouse", 420, Pose.Wave, 1.15f, holds: "🖌️"));

    /// <summary>
    /// The cake in Pip's hands is what the Thursday question asks about. No verb card in WhoAndWhat
    /// uses this day.
    /// </summary>
    static Node Visits() => Page(Place.Room, Stretched("scenery/open door", 420, 30, 620, 840), Friend("pip", 400, Pose.Hold, 1.1f, holds: "🎂"), Friend("rabbit", -480, Pose.Cheer, 1.1f), Friend("mouse", -90, Pose.Clap, 1.1f));

    /// <summary>
    /// The plant stands between the two, with Zarir turned towards it. WhoAndWhat shows nearly the
    /// same garden with its question, but without Zarir, since he is the answer.
    /// </summary>
    static Node Helps() => Page(Place.Garden, Pic("🪴", -40, -130, 560), Friend("zarir", -390, Pose.Push, 1.1f, holds: "empty hands").FacingRight().Feels(Feeling.Effort), Friend("rabbit", 400, Pose.Clap));

    /// <summary>
    /// The dance comes with a sleeping face and pyjamas, as both the line for Sunday and the
    /// question about feet that heard music depend on Rabbit being asleep.
    /// </summary>
    static Node Sleepwalks() => Page(Place.Bedroom, Mood.Night, Friend("rabbit", 0, Pose.Dance, 1.2f).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep), Pic("💤", 330, 250, 200));

    /// <summary>
    /// The table week is the one source for the lines, clips, cards, photos and pages, so a day is
    /// changed in one place. Acts is a function because its scene is built anew for each use. Later
    /// is a different scene for the same day, and it is null for Wednesday and Sunday, the two days
    /// that are never the answer here.
    /// </summary>
    public Node V5()
    {
        (string Day, string Line, Func<Node> Acts, Node? Later)[] week =
        [
            ("Monday", "Rabbit cooked carrot soup.", Cooks,
                Page(Place.Kitchen, Pic("boiling-pot", 240, -60, 860), Friend("rabbit", -500, Pose.Hold, 1.2f, holds: "🥕"))),
            ("Tuesday", "It rained all day.", Rains,
                Page(Place.Street, Mood.Rain,
                    [.. new[] { "rabbit", "mouse", "zarir" }.Select((who, i) => Friend(who, (i - 1) * 540, Pose.Shoulders, 1.15f).Feels(Feeling.Sad)),
                        Flat("water", 0, -430, 2000, 430, "#5CC4F0C0", 0)])),
            ("Wednesday", "Rabbit and Mouse painted the fence.", Paints, null),
            ("Thursday", "Pip visited them and brought a cake.", Visits,
                Page(Place.Room, new[] { "rabbit", "pip", "mouse" }.Select((who, i) => Friend(who, 40 + (i - 1) * 510, Pose.Eat, 1.2f, holds: "🍰").Feels(Feeling.Yummy)))),
            ("Friday", "They cleaned their teeth for an hour.", () => Page(Place.Bathroom, Friend("rabbit", -300, Pose.BrushTeeth, 1.2f), Friend("mouse", 300, Pose.BrushTeeth, 1.3f), Pic("🫧", 0, 260, 240)),
                Page(Place.Bathroom, [Pic("toothpaste", 590, -110, 560).Turned(-20), Friend("rabbit", -420, Pose.BrushTeeth, 1.2f), Friend("mouse", 120, Pose.BrushTeeth, 1.35f),
                    .. SideBySide(9, 240).Select((x, i) => Oval(x, -400 - i % 2 * 30, 330, 170, "#FFFFFF", "#D5F0EE"))])),
            ("Saturday", "Zarir helped Rabbit in the garden.", Helps,
                Page(Place.Garden, Friend("zarir", -300, Pose.Carry, 1.2f, holds: "🌳").Feels(Feeling.Effort), Friend("rabbit", 330, Pose.Hold, 1.1f, holds: "🌱"))),
            ("Sunday", "Rabbit danced in her sleep.", Sleepwalks, null),
        ];
        // The size of a day card. Cards step 632 sideways, which leaves 20 between neighbours.
        // Measured from the middle, the red head reaches up to 333 and the photo down to -333, so
        // 12 stays free at both ends of 345. Those heights are written out by hand below and do
        // not follow a new value of high.
        const float wide = 612, high = 690;
        // A day without a Later scene repeats its own. The result is stored in an array because
        // each node is used twice, by its card's ComesAlive and in the "again" node; a query left
        // unevaluated would build separate nodes for the two.
        Node[] again = [.. week.Select(w => Later((w.Later ?? w.Acts()).With(DayOf(w.Day))))];
        // All the lists run in the order of week, so index 0 is Monday everywhere. The index pairs
        // given to FewAtOnce below follow the order of the questions instead and name the two days
        // that hang beside the right one: "1,3" goes with the Monday question and adds Tuesday and
        // Thursday. After a change to the order of the days or the questions, check these pairs,
        // and never put the right day in its own pair.
        var part = new C8_L03_V5
        {
            contentList = [.. week.Select(w => w.Line)],
            clipList = Spoken(week.Select(w => w.Line)),
            cards = [.. week.Select(w => new Card { _identifier = w.Day })],
            cardTransList = [.. week.Select((w, i) => Panel(w.Day, (i % 3 - 1) * 632, 70, wide, high, Color.White,
                RightMark(wide, high).With(new ComesAlive { Does = again[i], Stays = false }),
                Group("day", 0, 0, wide, high, Group("photo", 0, -56, wide - 24, 554, new Mask { Radius = 30 }, Photo(w.Acts(), 0, 0, 985)),
                    Flat("head", 0, 281, wide - 24, 104, Color.Red, 30), Text(w.Day, 76, 0, 281, wide - 30, color: Color.White, weight: 800)),
                WrongSign(220)))],
            problems =
            [
                Ask("When did Rabbit need a big pot?", "Monday").Reply("A very, very big pot!"),
                Ask("When was everybody wet?", "Tuesday"),
                Ask("It was too heavy for Rabbit! Which day was it?", "Saturday").Reply("<by=rabbit>And now the tree, please!"),
                Ask("There was cake! Which day was it?", "Thursday"),
                Ask("Toothpaste everywhere! Which day was that?", "Friday"),
            ],
        };
        // Three days hang there with each question, and only one of them can be meant.
        var plan = Group("plan", 0, 0, 0, 0, [FewAtOnce.Of(part.cardTransList, null, 3, "1,3", "0,5", "1,2", "5,6", "0,3"), .. part.cardTransList]);
        // This has to wait for plan, which is built from the cards of part, and has to come before
        // the scene, which takes the same nextquiz node as its last piece.
        part.nextquiz = Later(WhoAndWhat(plan));
        // The node name "schedule" is the one that C8_L03_V5 passes to its base class, so the two
        // must be renamed together.
        return On(Place.Room, Scene(part,
            plan,
            new Node("again") { With = { again } }.Fill(),
            new Node("schedule")
            {
                With = { week.Select((w, i) =>
                {
                    var page = w.Acts().With(DayOf(w.Day));
                    // Monday goes in as it is and the other six pages are wrapped in Later; the
                    // order of week is the order of the telling.
                    return i == 0 ? page : Later(page);
                }) },
            }.Fill(),
            part.nextquiz));
    }

    // The plan is gone. Something was left behind each day: whoever is found comes to it, and does it again.
    static Node WhoAndWhat(Node plan)
    {
        (string Name, Sprite Picture, Node Comes)[] who =
        [
            ("she", Doing("rabbit", Pose.Stand), Later(Friend("rabbit", -250, Pose.Stand, 1.1f))),
            ("he", Doing("zarir", Pose.Stand), Later(Friend("zarir", -270, Pose.Stand, 1.1f))),
            ("it", "☁️", Later(Pic("☁️", 0, 290, 460))),
            ("they", They, Later(AsOne(Friend("rabbit", -250, Pose.Stand, 1.1f), Friend("mouse", 220, Pose.Stand, 1.15f)))),
        ];
        (string Name, Sprite Picture, Node Again)[] what =
        [
            ("helped", Doing("zarir", Pose.Carry, "🪴"), Later(Helps().With(DayOf("Saturday"), Pic("🐦", 300, 360, 190).Comes(.3f)))),
            ("rained", PictureOf("rained"), Later(Rains().With(DayOf("Tuesday"), Friend("🦆", 700, Pose.Cheer, .8f)))),
            ("danced", Doing("rabbit", Pose.Dance), Later(Sleepwalks().With(DayOf("Sunday"), Friend("mouse", -600, Pose.Eyes, 1.1f).Feels(Feeling.Surprised)))),
            ("cooked", "boiling-pot", Later(Cooks().With(DayOf("Monday"), Friend("mouse", -620, Pose.Eat, 1.2f, holds: "soup")))),
            ("painted", "🖌️", Later(Paints().With(DayOf("Wednesday"), Friend("🐈", 760, Pose.Sit, .8f)))),
        ];
        // ClickWrong has one text for a question, whichever half was missed, so all five questions
        // can share this sentence.
        const string no = "Think of the calendar: who was it?";
        // Both lists put the four pronouns first and the five verbs after them, so a card and its
        // panel have the same index. Each answer is the pronoun, a comma and the verb, with no
        // space: the split does not trim, and "she, cooked" would look for a card called "
        // cooked". The pronoun names must also stay equal to those in C8_L03_V5_twocardpart.
        var part = new C8_L03_V5_twocardpart
        {
            cards = [.. who.Select(w => w.Name).Concat(what.Select(w => w.Name)).Select(name => new Card { _identifier = name })],
            cardTransList =
            [
                .. who.Select((w, i) => Said(w.Name, w.Picture, -755, i, "#FFF3C4", w.Comes)),
                .. what.Select((w, i) => Said(w.Name, w.Picture, 755, i, Color.White, w.Again)),
            ],
            problems =
            [
                Ask("Rabbit's soup was hot! Who did what?", "she,cooked", no).Reply("She cooked on Monday."),
                Ask("Umbrellas up!", "it,rained", no).Reply("It rained on Tuesday."),
                Ask("Four hands, two brushes, one fence.", "they,painted", no).Reply("They painted on Wednesday."),
                Ask("Too heavy for Rabbit! Then Zarir came.", "he,helped", no).Reply("He helped on Saturday."),
                Ask("Rabbit was asleep, but her feet heard music!", "she,danced", no).Reply("She danced on Sunday."),
            ],
        };
        // The five pages follow the order of the problems: the living room goes with the soup, the
        // tulips with the rain, and so on to the bedroom. The cards are cut at who.Length, indexes
        // 0 to 3 and 4 to 8, so that pronouns and verbs are each thinned to three on their own.
        // The Comes and Again nodes placed here are the same ones the cards hold.
        return Scene(part,
            [new Instead { of = plan },
                WithEachQuestion(
                    Page(Place.LivingRoom),
                    Page(Place.Garden, Pic("🌷", -220, -190, 400), Pic("🌷", 240, -190, 400)),
                    Page(Place.Farm, Pic("🪣", 60, -200, 400)),
                    Page(Place.Garden, Pic("🪴", -60, -130, 560), Friend("rabbit", 360, Pose.Shoulders, 1).Feels(Feeling.Tired)),
                    Page(Place.Bedroom, Mood.Night, Pic("🧸", 60, -180, 420))).Fill(),
                AsOne(who.Select(w => w.Comes)),
                FewAtOnce.Of(part.cardTransList[..who.Length], atOnce: 3), FewAtOnce.Of(part.cardTransList[who.Length..], atOnce: 3), .. part.cardTransList,
                new Node("again") { With = { what.Select(w => w.Again) } }.Fill()]);

        // Makes one card and ties it to the scene it sets off. The rows lie at 256, -6 and -268,
        // which leaves 12 between cards 250 high; with i at 3 the height starts again at 256.
        // ComesAlive sits on the right mark and not on the card itself.
        static Node Said(string name, Sprite picture, float x, int i, Color colour, Node does) => Panel(name, x, 256 - i % 3 * 262, 350, 250, colour,
            RightMark(350, 250).With(new ComesAlive { Does = does, Stays = false }),
            Group("card", 0, 0, 350, 250, Pic(picture, 0, 36, 156), Text(name, 56, 0, -76, 330, weight: 800)),
            WrongSign(170));
    }
}
