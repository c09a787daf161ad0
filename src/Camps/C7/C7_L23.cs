/*
 * Holds the lesson's cover, words and phrases and its pages V1, V2, V4, V5 and V6, which tell how
 * Jun waits for somebody to be free. Paint registers the pictures that Words names, before
 * anything else here is used. The pages are mostly data: V1 and V4 tell a story and then ask about
 * it, V2 asks for missing words, V5 is a song and V6 a talk. In V1 the table of hours and the list
 * of doings feed the cards, the replies and the scenes, which find each other by name and
 * position. Office draws a shelf of files behind whatever a page puts in it.
 */
using static Kestova.Camps.StreetClock;

namespace Kestova.Camps;

/// <summary>Jun's kite waits for Dad all day, at his window and on the seventh chair. In the end it flies on his snores.</summary>
public sealed partial class C7_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Is Dad busy?", "💻");

    /// <summary>
    /// Eight entries, as many as there are pages from V1 to V8 and in step with Hosts, so a change
    /// of order belongs in both. An entry need not be the place that the page itself is built with:
    /// the first is Room, while V1 passes Hills.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Room,
        Place.LivingRoom,
        Place.Street,
        Place.Hills,
        Place.Hills,
        Place.Hospital,
        Place.Garden,
        Place.Street,
    ];

    /// <summary>
    /// In the same order as Places. V7 and V4 also name a host of their own when they are built;
    /// for V7 it is the seventh one here, the mouse.
    /// </summary>
    public override string[] Hosts => ["jun", "grandma", "jun", "mei", "jun", "rabbit", "mouse", "panda"];

    /// <summary>
    /// The second value is the name of a picture that Paint registers, not a picture itself. A new
    /// word of this kind needs a constant and a call in Paint as well. V2 asks for these five words
    /// in this same order.
    /// </summary>
    public override Word[] Words =>
    [
        new("busy", Busy),
        new("free", Free),
        new("meeting", Meeting),
        new("repair", Repair),
        new("on the phone", Phones),
    ];

    /// <summary>
    /// Both are heard in V1, the second word for word and the first with Jun's name at its end.
    /// </summary>
    public override Phrase[] Phrases => ["Dad is busy from nine to five.", "Are you free at six?"];

    public override Phrase[] Tale => ["Jun wants to fly his kite, but everybody is busy.", "At six they are all free, but now there is no wind."];

    /// <summary>
    /// Kite and BakerHead are drawn as they stand, and the five between them are names that Paint
    /// gives to its own pictures. BakerHead has to stay a constant, because the windows of V3 match
    /// it in a pattern to make the baker smaller.
    /// </summary>
    const string
        Kite = "🪁",
        Phones = "mum on the phone",
        Busy = "dad and his papers",
        Free = "panda in his hammock",
        Meeting = "three at a long table",
        Repair = "grandpa's radio",
        BakerHead = "👨🏻‍🍳";

    // It lives in the clock, and is made of wood.
    static readonly string cuckoo = Dyed("🐦", "#A86B3C");

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are known by
    /// the time a word asks for its picture. For that it must stay static, without parameters or
    /// result, and not private. It hands over functions that build the drawings, not finished
    /// nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Busy, 512, () => Group("", 0, 0, 640, 640,
            Friend("dad", 70, Pose.Type, .8f, -300),
            Pic("📄", -220, 200, 130).Turned(20),
            Pic("📄", 220, 230, 120).Turned(-25),
            Pic("📄", -40, 270, 100).Turned(8)));
        // The hammock's size carries Panda with it: at 570 he is 205 large and lies 74 to the left
        // of the middle and 28 above it, so one number fits both to the frame of 560.
        Sprite.Paint(Free, 512, () => Group("", 0, 0, 560, 560, Hammock(0, -10, 570)));
        // The table grows with its guests: three at a step of 310 need 3 * 310 + 60 = 990, which
        // just fits the frame of 1000. A fourth guest, or a wider step, would run out of the
        // picture.
        Sprite.Paint(Meeting, 768, () => Group("", 0, 0, 1000, 1000, AtATable(0, -400, 310, .9f, new[] { "panda", "bear", "fox" }.Select(who => Friend(who, 0, Pose.Explain, .8f)).ToArray())));
        Sprite.Paint(Repair,
            512,
            () => Group("", 0, 0, 560, 560, Friend("grandpa", -90, Pose.Stand, .9f, -280), Pic("📻", 130, -130, 260), Pic("🔧", 90, 60, 210)));
        Sprite.Paint(Phones, 512, () => Group("", 0, 0, 560, 560, Friend("mum", 0, Pose.Phone, 1.1f, -400)));
    }

    static Node Wind(float x, float y) => Pic("💨", x, y, 190);

    /// <summary>
    /// The order counts. V1 lists the replies for sleeping, driving and working in this order, and
    /// C7_L23_V1 takes the place of the tapped name in this list to pick the scene to show. The
    /// names are also the answers of the hours, so they must be spelled alike.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] doings =
    [
        ("sleeping", Doing("dad", Pose.SleepInBed)),
        ("driving", Doing("dad", Pose.Drive)),
        ("working", Doing("dad", Pose.Type)),
    ];

    /// <summary>
    /// A row of the table is one question: the line, the right doing, a reply to each of the three
    /// doings, the page with the clock and the scene that shows what Dad really does. The reply
    /// that belongs to the answer is the one that confirms it. At eleven that is the third, "Yes,
    /// and he's drinking a lot of coffee."
    /// </summary>
    public Node V1()
    {
        // What is said to somebody who thinks that he sleeps, drives or works.
        (string Line, string Answer, string Sleeping, string Driving, string Working, Node Page, Node Then)[] hours =
        [
            ("It's five in the morning. What is Dad doing?", "sleeping",
                "Yes. Rrr … pff.", "At five? The car is asleep, too.", "No, the office is still shut.",
                Page(Place.Street, Mood.Night, Clock(5, 0, -500, 40, 640), Pic("🏠", 200, -60, 700), Pic("👞", 400, -340, 140)),
                Page(Place.Bedroom, Mood.Night, Friend("dad", -160, Pose.SleepInBed, 1.2f), Friend("🐈", -420, Pose.Sleep, .6f, 30).Floating().Meant())),
            ("It's twenty past eight. I'm singing behind him.", "driving",
                "With his hands on a wheel? Never!", "Yes. Left at the corner, please.", "Not yet. He starts at nine.",
                Page(Place.Street, Clock(8, 20, -500, 40, 640), Friend("jun", 160, Pose.Sing, 1.25f)),
                Page(Place.Street, Friend("dad", -260, Pose.Drive, 1), Pic("🎶", 230, 290, 230).Comes(.2f), Friend("🐕", 380, Pose.Sing, .9f).Comes(.4f))),
            ("It's eleven. There are six cups on the table.", "working",
                "He would like to! But the boss is looking.", "A meeting has no wheels.", "Yes, and he's drinking a lot of coffee.",
                Office(
                [
                    Clock(11, 0, -690, 130, 470),
                    Table(40, Ground, 920, 260),
                    .. SideBySide(6, 150).Select(x => Pic("☕", x + 40, 0, 170)),
                ]),
                Office(Friend("dad", -260, Pose.Type, 1.05f).Feels(Feeling.Effort).Trembles(.1f).Trembles(1.6f), Table(390, Ground, 330, 230),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("☕", 370 + i % 2 * 24, -58 + i * 84, 140).Wobbles(9, .2f + i * .1f))))),
            ("It's three. Where is his tie?", "working",
                "Not with that noise!", "There's no printer in his car.", "Right. He wants to repair the printer.",
                Office(Clock(3, 0, -500, 40, 640), Pic("🖨️", 160, -90, 560), Pic("👔", 160, 170, 260)),
                Office(Pic("🖨️", 300, -120, 560), Friend("dad", -160, Pose.Pull, 1).AtIt().FacingRight(), Pic("💨", 300, 260, 300).Comes(.3f))),
            ("It's half past five. Red light, green light!", "driving",
                "Wake up, it's green!", "Yes, he's coming home. After you, sheep!", "His desk is empty now.",
                Page(Place.Hills, Mood.Evening, Clock(5, 30, -500, 40, 640), Friend("jun", 160, Pose.Hold, 1.25f, holds: Kite)),
                Page(Place.Street, Friend("dad", -560, Pose.Drive, .9f), AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐑", 30 + i * 210, Pose.Walk, .7f))))),
            ("It's midnight. The kite is next to his bed.", "sleeping",
                "Yes, and he's flying in his dreams.", "In pyjamas? I don't think so.", "No. Even the printer is asleep.",
                Page(Place.Room, Mood.Night, Clock(12, 0, -500, 40, 640), Pic(Kite, 160, -130, 480)).Bare(),
                Page(Place.Hills, Mood.Night, AsOne(Pic(Kite, 400, 180, 360), Friend("dad", -200, Pose.SleepInBed, 1, -210)).Bobs(0, 50, .2f, 1))),
        ];
        // The cards start at heights of 250, -40 and -330, and the loop below gives them a place
        // for each section: the ten told pages and then the hours, sixteen in all. The place is
        // (section * section + i * (1 + section % 2)) % 3. In section 10 the cards take places 1,
        // 2 and 0, in section 11 places 1, 0 and 2. The factor of i is 1 or 2, so no two cards
        // share a place. If a page is added to the story, the 10 must grow with it.
        Node[] cards = [.. doings.Select((d, i) => ToldThenTapped.Card(d.Name, d.Picture, 772, 250 - i * 290, 340, 274))];
        // They hang in another order each time.
        foreach (var (i, card) in cards.Index()) card.Add(new MovesWithQuestions { At = [.. Enumerable.Range(0, 10 + hours.Length).Select(section => (Vector2?)new Vector2(772, 250 - (section * section + i * (1 + section % 2)) % 3 * 290))] });
        // There is one set of replies for each hour, but one group of scenes for each doing.
        // Within a group there is again a child for each hour, in order, and it is empty where
        // that hour has another answer; leaving it out would move the later scenes out of step
        // with the questions. So "dad driving" has scenes second and fifth, and nothing in the
        // other four. The child named "right" is what C7_L23_V1 demands in Lacks, and the whole
        // group is marked while the reply is heard.
        var part = new C7_L23_V1
        {
            rightAudio = "fx:right",
            data = [.. hours.Select(h => Replies.Of<C7_L23_V1_Data>(doings.Select(d => d.Name), [h.Sleeping, h.Driving, h.Working]))],
            // Each hour has a little mishap of its own.
            objs = [.. doings.Select(d => Group($"dad {d.Name}", 0, 0, World.Width, World.Height,
                Later("right",
                    Group("", 0, 0, World.Width, World.Height,
                        [new TurnsWithPractice(),
                            .. hours.Select(h => Later(h.Answer == d.Name ? Group("then", 150, 10, World.Width, World.Height, new GivesWay { answers = cards }, h.Then).Sized(1.17f) : AsOne()))]))))],
        };
        // Ten pages tell the story, then the hours are asked. The first hour's page is there from
        // the start and the others are wrapped in Later, one behind the other in the order of the
        // questions. The scenes follow the hours and the cards come last, so that they lie on top.
        // The pile of letters looks careless but is reckoned from the index, so it is the same
        // each time: shifts of 0, 37, 24, 11 and so on, and tilts from -7 to 7.
        return ToldThenTapped.Of(part, Place.Hills,
            [
                ("jun happy", "Dad, are you free? I want to fly my kite!",
                    Page(Place.Bedroom,
                        Friend("dad", 330, Pose.SleepInBed, 1.15f),
                        Friend("jun", -420, Pose.Hold, 1.2f, holds: Kite),
                        Wind(-700, 260))),
                ("dad tired", "Jun … it's six o'clock …",
                    Page(Place.Bedroom, Clock(6, 0, -480, 180, 420), Friend("dad", 260, Pose.SleepInBed, 1.25f))),
                ("dad", "Not now! I'm driving you to school!",
                    Page(Place.Street,
                        Group("car", 520, 0, 0, 0,
                            // He sits behind him.
                            Friend("jun", 235, Pose.Wave, .8f, -270).Floating().Meant(),
                            Pic(Kite, 470, 230, 300),
                            Friend("dad", 0, Pose.Drive, 1.05f)).Moves(-240, 0, .2f, 5))),
                ("mum", "Dad is busy from nine to five, Jun.",
                    Office(
                        Clock(9, 0, -620, 60, 440),
                        Friend("dad", 0, Pose.Type, 1.05f),
                        Clock(5, 0, 620, 60, 440))),
                ("dad worried", "Eighty letters before lunch!",
                    Office(
                    [
                        Friend("dad", -200, Pose.Type, 1.1f),
                        // The pile grows.
                        .. Enumerable.Range(0, 8).Select(i => Pic("✉️", 480 + i * 37 % 50, Ground + 80 + i * 84, 260).Turned(i * 7 % 15 - 7).Comes(.2f + i * .22f)),
                    ])),
                ("dad", "Sorry, I have a meeting.",
                    Office(
                        AtATable(0, Ground, 400, .9f, Friend("👩🏻‍🦰", 0, Pose.Explain, .78f), Friend("dad", 0, Pose.Shrug, .78f), Friend("👨🏻‍🦱", 0, Pose.Think, .78f)),
                        Friend("jun", 790, Pose.Hold, .8f, holds: Kite).Feels(Feeling.Sad))),
                ("dad happy", "I'm on the phone! Yes … with cheese, please!",
                    Office(Friend("dad", -260, Pose.Phone, 1.1f), Table(430, Ground, 560, 260), Pic("🥪", 430, 40, 330).Wobbles(6, .5f))),
                ("dad scared", "Who can repair this printer? Heeelp!",
                    Office(
                        Pic("🖨️", 330, -120, 560),
                        Friend("dad", -120, Pose.Pull, 1.2f).AtIt().FacingRight(),
                        Flat("tie", 90, -30, 230, 46, "#3D9BFF", 12))),
                ("jun", "Are you free at six?",
                    Page(Place.Hills, Friend("jun", 0, Pose.Phone, 1.3f), Pic(Kite, 430, 120, 380), OnAPost(5, -520, 210, 280))),
                ("dad happy", "At six I'm as free as a bird!",
                    Page(Place.Street,
                        Friend("dad", -160, Pose.Fly, .85f, -350).Moves(-60, -310, .2f, 2).Feels(Feeling.Laughs),
                        Pic("💼", 400, -230, 260).Turns(-60, .2f, .6f),
                        Pic("🐦", 380, 230, 260).Moves(560, 330, .2f, 3))),
            ],
            [
                Group("hours", 0, 0, World.Width, World.Height, [new TurnsWithPractice(), .. hours.Select((h, i) => i == 0 ? h.Page : Later(h.Page))]),
                .. part.objs,
                .. cards,
            ],
            [.. hours.Select(h => (h.Line, h.Answer))]);
    }

    /// <summary>Where Dad works: files on a shelf, and no sofa.</summary>
    static Node Office(params IEnumerable<IPiece?> there) => Page(Place.Room,
    [
        Plank(0, 322, 1060, 30),
        .. SideBySide(19, 52).Where((_, i) => i % 7 != 5).Select((x, i) => AsOne(
            Box(x, 392, 46, 112, 8, new Color[] { "#E5484D", "#3F7FD8", "#4CAF6D", "#F2A93B" }[i / 3 % 4]), Box(x, 404, 28, 40, 6, "#FFFFFF"), Oval(x, 358, 18, 18, "#FFFFFF"))),
        .. there,
    ]).Bare();

    /// <summary>
    /// The order of painting seats the baby: the back and the legs come first, then the baby, then
    /// the bar and the tray, which hide the lower part. Only x can be chosen; the heights are fixed
    /// to one another.
    /// </summary>
    static Node InAHighChair(float x, Pose pose) => AsOne(
        Box(x, 10, 250, 330, 50, "#F6C27E", "#C98B4E"), Box(x - 115, -240, 30, 230, 10, "#E0A566", "#9A5F34"), Box(x + 115, -240, 30, 230, 10, "#E0A566", "#9A5F34"), Box(x, -270, 230, 26, 10, "#E0A566", "#9A5F34"),
        Friend("👶🏻", x, pose, 1.1f, -200).Floating().Meant(),
        Box(x, -150, 290, 50, 20, "#E0A566", "#9A5F34"), Box(x, -75, 350, 46, 22, "#FFF3D6", "#F2C98A"));

    /// <summary>
    /// Five sentences, one for each word of the lesson. The function is given false before the
    /// answer and true after it, and a null leaves that piece out. With the bike, false gives a
    /// thinking Grandpa and the broken pieces, and true gives Grandpa riding, with a clock where a
    /// wheel was. In the last one both the sentence and its reply begin with the mark for Mei,
    /// since each is a text of its own.
    /// </summary>
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("The baby is crying, and the soup is hot. Mum is …", "busy", "free, on the phone", "Mum is busy. She needs four more hands!", new(Place.Kitchen), done =>
        [
            Friend("mum", -680, Pose.Cook, 1),
            InAHighChair(130, done ? Pose.Cheer : Pose.Cry),
            done ? Pic("🥄", 130, 370, 170).Comes(.2f) : null,
            done ? Pic("💨", -390, 230, 230).Comes(.5f) : null,
        ]),
        new("No school and no homework today. Panda is …", "free", "busy, on the phone", "Panda is free. And now his hammock is full!", new(Place.Garden), done =>
        [
            Hammock(-190, -40, 1040,
                done ? Friend("🐈", -60, Pose.Sleep, .5f, -60).Floating().Comes(.2f).Meant() : null,
                done ? Friend("mouse", 120, Pose.Cheer, .5f, 0).Floating().Comes(.5f).Meant() : null),
        ]),
        new("One long table and a lot of papers. It's a …", "meeting", "holiday, party", "It's a meeting about biscuits. Where are they?", new(Place.Room), done =>
        [
            AtATable(-200, Ground, 330, .9f, [.. new[] { "panda", "bear", "rabbit", "fox" }.Select(who => Friend(who, 0, done ? Pose.Shrug : Pose.Explain, .78f))]),
            done ? Friend("mouse", -200, Pose.Eat, .32f, holds: "🍪").Comes(.4f) : null,
        ]),
        new("Crash! Jun's bike is broken. What must Grandpa do?", "repair", "wash, sell", "He must repair it! But now it goes tick, tock.", new(Place.Street), done =>
        [
            done ? null : Friend("grandpa", -620, Pose.Think, .95f),
            done ? Friend("grandpa", -200, Pose.RideABike, .95f) : AsOne(Pic("🚲", -60, -110, 520).Turned(-38), Pic("💥", 150, 130, 230), Pic("🔩", -330, -300, 130), Pic("⚙️", 230, -300, 130)),
            done ? Clock(3, 0, 0, -225, 230) : null,
            Friend("jun", 400, done ? Pose.Laugh : Pose.Shrug, .9f),
        ]),
        new("<by=mei>Jun is calling Mum, but she's talking to Grandma. She's …", "on the phone", "free, asleep", "<by=mei>She's on the phone. But Grandma is here!", new(Place.LivingRoom), done =>
        [
            done ? AsOne(Friend("mum", -420, Pose.Phone, 1), Friend("grandma", 180, Pose.Phone, 1).Feels(Feeling.Laughs)) : AsOne(Friend("jun", -420, Pose.Ask, 1.15f), Furniture("sofa", 200)),
        ]));

    /// <summary>
    /// Nine pages tell the story before the questions of WhoWasIt are asked, and the first four
    /// hold what the first four questions ask about, in the same order: the phone, the clock, the
    /// meeting and the practising. A change to one of these excuses has to be carried over there.
    /// When the family runs in, the goals of -660, -240, 210 and 660 keep them in the order in
    /// which they start, so nobody crosses. Dad lies down at 1.5, and his sleep shows at 2.2, after
    /// that.
    /// </summary>
    public Node V4() => ToldThenTapped.OnPages(new C7_L23_V4 { rightAudio = "fx:right" }, Place.LivingRoom, "jun", WhoWasIt(),
        ([("mum", "I'm on the phone till three!")], Page(Place.LivingRoom,
            Clock(2, 0, -60, 290, 270),
            Friend("jun", -520, Pose.Hold, 1.15f, holds: Kite),
            Friend("mum", 400, Pose.Phone, 1.1f))),
        ([("grandpa", "I must repair the clock.")], Page(Place.Room,
            Friend("jun", -640, Pose.Think, 1.05f),
            Table(-160, Ground, 600, 176), Pic("🕰️", -160, 60, 520),
            Friend("grandpa", 480, Pose.Catch, 1.05f, holds: "🔧"),
            Pic(cuckoo, -160, 160, 170).Moves(480, 400, 1, .8f))),
        ([("grandma", "I have a meeting.")], Page(Place.Kitchen,
            Table(0, Ground, 1700, 270),
            AsOne(SideBySide(5, 350).Zip(new[] { "rabbit", "👩🏻‍🦳", "grandma", "owl", "panda" }, (x, who) => Friend(who, x, who == "grandma" ? Pose.Explain : Pose.Clap, .78f, -210))),
            Table(0, Ground, 1700, 270),
            Pic("🎂", 0, 0, 230))),
        ([("mei", "I practise from four to five.")], Page(new Backdrop(Place.Bedroom),
            Clock(4, 0, -60, 290, 270),
            Friend("jun", -480, Pose.Ears, 1.15f),
            Friend("mei", 400, Pose.PlayTheViolin, 1.2f),
            Pic("🎶", 60, 60, 190).Moves(-240, 130, .2f, 1.5f))),
        ([("jun sad", "The wind is free, and nobody else is.")], Page(Place.Hills,
            Wind(-760, 300), Wind(-640, 40),
            AsOne(Stroke("M 0 0 Q 220 -20 520 -190", 8, "#FFFFFF").At(-10, 110), Pic(Kite, 560, 300, 330), Friend("jun", -130, Pose.PointUp, 1.1f).FacingRight().Feels(Feeling.Sad)).Bobs(0, 70, .3f, 1))),
        ([("mum happy", "Six o'clock! We're free!")], View(Place.Hills, Mood.Evening, 1.2f, 0, 40,
            OnAPost(6, -60, 310, 230),
            Friend("mei", 300, Pose.Run, .9f).Walks(-660, .2f),
            Friend("mum", 560, Pose.Run, .9f).Walks(-240, .2f),
            Friend("grandpa", 860, Pose.Run, .9f).Walks(210, .2f),
            Friend("dad", 1200, Pose.Run, .9f).Walks(660, .2f))),
        ([("jun surprised", "Where is the wind?")], View(Place.Hills, Mood.Evening, 1.5f, 200, 60,
            Friend("jun", -300, Pose.Shrug, 1.2f).Feels(Feeling.Surprised),
            Pic(Kite, 330, -230, 430).Turned(70))),
        ([("dad tired", "What a day. I'll just rest a …")], View(Place.Hills, Mood.Evening, 1.3f, -200, 40,
            Friend("dad", 0, Pose.Sit, 1.15f).Does(Pose.Lie, 1.5f),
            Pic("💤", 430, 60, 230).Comes(2.2f))),
        ([("mei", "Shh! Don't wake him!")], Page(Place.Hills, Mood.Evening,
            Friend("mei", -740, Pose.Hush, 1),
            Friend("dad", 0, Pose.Lie, 1.1f),
            Wind(-300, 0).Moves(-260, 160, .4f, 1),
            Pic(Kite, -160, 130, 330).Moves(0, 330, .6f, 2),
            Friend("jun", 740, Pose.PointUp, 1))));

    /// <summary>
    /// The voices are given in one string, one for each of the six lines and in their order, so a
    /// new line needs a new voice at the same place. Grandpa and Mum sing the second and the
    /// fourth, where they say no.
    /// </summary>
    public Node V5() => Song("jun,grandpa,jun,mum,jun,jun", "hopscotch",
        ("Are you free at six, at six, at six?",
            Page(Place.Hills,
                Friend("jun", -420, Pose.Hold, 1.2f, holds: Kite),
                OnAPost(6, 120, 230, 300),
                Friend("grandpa", 560, Pose.Think, 1.1f))),
        ("No, I have a radio and a chair to fix!",
            Page(Place.LivingRoom,
                Pic("📻", -480, -200, 330),
                Friend("grandpa", -60, Pose.Hold, 1.2f, holds: "🔧"),
                Pic("broken-chair", 460, -160, 420))),
        ("Are you free at seven? Come and play!",
            Page(Place.Street, Friend("jun", 420, Pose.Run, 1.25f).Walks(-280, .2f), OnAPost(7, 480, 250, 280))),
        ("No, I'm on the phone for the rest of the day!",
            Page(Place.LivingRoom, Friend("mum", 0, Pose.Phone, 1.1f), Table(-560, Ground, 400, 260), Pic("📞", -560, 10, 260).Wobbles(9, .3f), Table(560, Ground, 400, 260), Pic("📱", 560, 30, 260).Wobbles(9, .8f))),
        ("Busy, busy, busy as a bee in a tree!",
            Page(Place.Hills, Pic("🌳", 300, 20, 760), Pic("🐝", -200, 130, 330), Pic("👜", -190, -70, 130), Friend("jun", -640, Pose.Point, 1.05f))),
        ("The bee goes home, and at last we are free!",
            Page(Place.Hills,
                Pic("🐝", 560, 330, 170).Moves(800, 380, .5f, 3),
                Friend("jun", -520, Pose.Dance, 1.15f),
                Friend("mum", -180, Pose.Dance, 1.1f),
                Friend("grandpa", 200, Pose.Dance, 1.1f),
                Friend("mei", 560, Pose.Dance, 1.1f))));

    /// <summary>
    /// The joke hangs on which rabbit is drawn. As long as the carrot is in the ear the pages use
    /// Rabbit, which puts it there; the last page uses Friend with the carrot in the hand, for by
    /// then it is out. The lunch that the last line asks for is handed over first, apart from the
    /// talk.
    /// </summary>
    public Node V6() => TalkInPictures(LunchTogether(),
        ("rabbit worried", "Doctor Owl, are you free?", Page(Place.Hospital,
            Friend("owl", 430, Pose.Phone, 1.15f),
            Rabbit(-430, Pose.Phone, 1.1f))),
        ("owl", "I'm busy from nine to twelve. What's the matter?", View(Place.Hospital, 1.5f, -200, 60,
            Friend("owl", 60, Pose.Phone, 1.5f, -480),
            Clock(9, 30, -560, 170, 380))),
        ("rabbit sad", "It's my ear. I can't hear!", View(Place.Hospital, 1.6f, 200, 60,
            Rabbit(0, Pose.Ears, 1.35f, -560).Feels(Feeling.Cries))),
        ("owl surprised", "But you can hear me now.", Page(Place.Hospital,
            Friend("owl", -330, Pose.Phone, 1.2f).FacingRight().Feels(Feeling.Surprised),
            Rabbit(380, Pose.Phone, 1.1f))),
        ("rabbit", "Yes, because I'm on the phone to you.", View(Place.Hospital, 1.2f, 0, 40,
            Rabbit(-330, Pose.Phone, 1.15f),
            Friend("owl", 430, Pose.Phone, 1.2f).Feels(Feeling.Surprised))),
        ("owl surprised", "There's a carrot in your ear!", View(Place.Hospital, 1.6f, -200, 60,
            Rabbit(360, Pose.Stand, 1.2f, -560).Feels(Feeling.Shy),
            Friend("owl", -330, Pose.Point, 1.35f, -480).FacingRight().Feels(Feeling.Surprised))),
        ("rabbit happy", "My snack! Are you free for lunch?", View(Place.Hospital, 1.3f, 200, 40,
            Friend("rabbit", -200, Pose.Eat, 1.25f, -400, "🥕").Feels(Feeling.Yummy),
            Friend("owl", 470, Pose.Laugh, 1.2f, -380))));

    // Everybody can see it, but not she.
    static Node Rabbit(float x, Pose pose, float size, float y = Ground) => Friend("rabbit", x, pose, size, y).OnFace(Pic("🥕", 0, 0, 0), -.74f, .42f);

    /// <summary>
    /// Drawn with Friend and not with Rabbit, or there would be a second carrot, still in the ear.
    /// </summary>
    static Node LunchTogether() => Page(Place.Hospital,
        Friend("rabbit", -330, Pose.Eat, 1.1f, holds: "🥕"),
        Friend("owl", 330, Pose.Eat, 1.15f, holds: "🥕").Feels(Feeling.Yummy));
}
