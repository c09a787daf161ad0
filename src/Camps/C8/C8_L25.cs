using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The test of camp 8: where everybody was, what they did, and what happened once upon a time.</summary>
public sealed class C8_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 8 test", "🏆");

    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["pip", "mei"];

    const string
        Cricket = "an ant and a cricket",
        Porridge = "three bears and their bowls";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Cricket, () => [Pic("🐜", -140, -70, 300), Pic("🌽", -150, 160, 170), Pic("🦗", 150, -110, 310), Pic("🎻", 170, 140, 180)]);
        Sprite.Paint(Porridge, () =>
        [
            Pic("🐻", -170, 110, 280),
            Pic("🐻", 60, 120, 230),
            Pic("🐻", 220, 90, 160),
            Pic("porridge", -170, -150, 250),
            Pic("porridge", 60, -160, 200),
            Pic("plain-bowl", 220, -170, 140),
        ]);
    }

    public Node V0() => Test(
        Tap(Place.Museum, "pip", Staging.Gallery, "Where was it?",
            [("aquarium", "C8_L01/aquarium"), ("stadium", "🏟️"), ("countryside", "C8_L01/countryside"), ("hotel", "🏨"), ("platform", "station")],
            ("Bear shouted \"Goal!\" Where was he?", "stadium", "The ball was in his popcorn.",
                Page(Place.Playground,
                    Friend("bear", -420, Pose.Cheer, 1.2f),
                    Pic("⚽", 1200, 400, 230).Moves(240, 60, .3f, .7f),
                    Pic("🍿", 240, -130, 460))),
            ("Two sharks looked at Mei through the glass.", "aquarium", "\"Look!\" they said. \"A girl in a box!\"",
                Page(Place.UnderSea,
                    Flat("glass", 0, -20, 560, 820, "#FFFFFF70", 50),
                    Friend("mei", 0, Pose.Wave, 1.3f),
                    Pic("🦈", -1300, 60, 560).Moves(-590, 60, .1f, 1),
                    Pic("🦈", 1300, -120, 520).Moves(590, -120, .4f, 1))),
            ("We were quiet, and the cows were, too.", "countryside", "Then Mouse said hello, and the cows ran away.",
                Page(Place.Farm,
                    Pic("🐄", -560, -120, 480).Moves(-1700, -120, 1.2f, .9f),
                    Pic("🐄", -60, -160, 520).Moves(-1700, -160, 1.4f, 1.1f),
                    Friend("mouse", 560, Pose.Wave, 1.6f))),
            ("Dad was on the ninth floor, under a bed.", "hotel", "He looked for his slippers. They were on his head!",
                Page(Place.Bedroom, Friend("dad", -100, Pose.Think, 1, wears: "slippers"), Pic("❓", 330, 200, 260).Comes(.6f))),
            ("It was six o'clock, and the train came in.", "platform", "The train came in, and Fox's hat flew away.",
                Page(Place.Station,
                    Pic("🚂", 1500, -90, 800).Moves(330, -90, .1f, 1),
                    Friend("fox", -480, Pose.Head, 1.4f).Feels(Feeling.Surprised),
                    Pic("🎩", -480, 260, 240).Moves(-1200, 560, 1, .9f)))),
        Tap(Place.Garden, "mei", Staging.Photos, "What did they do yesterday?",
            [
                ("Fox swam", Doing("fox", Pose.Swim)),
                ("Mum phoned", Doing("mum", Pose.Phone)),
                ("Grandpa dug", Doing("grandpa", Pose.Dig)),
                ("Panda painted", Doing("panda", Pose.Paint)),
                ("Rabbit slept", Doing("rabbit", Pose.SleepInBed)),
                ("Jun threw", Doing("jun", Pose.Throw)),
            ],
            ("Now he's wet, and he has a fish in his pocket.", "Fox swam", "Fox swam, and a big fish took his hat.",
                Page(Place.River,
                    Friend("fox", -420, Pose.Swim, 1.4f),
                    Group("thief", 150, -120, 0, 0, Pic("🐟", 0, 0, 460), Pic("👒", -70, 210, 260)).Moves(1300, -60, 1.2f, 1.4f))),
            ("There's a hole in the garden, and a potato in his hand.", "Grandpa dug", "Grandpa dug a hole, and Rabbit came out.",
                Page(Place.Garden,
                    Friend("grandpa", -420, Pose.Dig, 1.4f),
                    Pic("🕳️", 330, -300, 560),
                    Friend("rabbit", 330, Pose.Wave, 1.2f, -290).Comes(1.1f))),
            ("The fence is pink, and so is he.", "Panda painted", "A flamingo came and said, \"Hello, brother!\"",
                Page(Place.Garden,
                [
                    .. Enumerable.Range(0, 9).Select(i => Flat("board", i * 210 - 840, -110, 170, 480, "#FF9CC2", 40)),
                    Friend("panda", -380, Pose.Paint, 1.4f).Dressed("#FF7FB0", "#FF7FB0"),
                    Pic("🦩", 1300, -30, 680).Moves(400, -30, .3f, 1),
                ])),
            ("The ball is on the roof.", "Jun threw", "Jun threw the ball, and the cat threw it back.",
                Page(Place.Street,
                    Pic("🏠", 380, -80, 720),
                    Pic("🐈", 380, 330, 260),
                    Friend("jun", -520, Pose.Throw, 1.3f),
                    Pic("⚽", -380, 100, 170).Moves(230, 330, .2f, .8f).Moves(-300, -260, 1.6f, .7f))),
            ("She didn't hear the thunder.", "Rabbit slept", "Rabbit slept, but Bear didn't.",
                Page(new Backdrop(Place.Bedroom, Mood.Night),
                    Pic(Doing("rabbit", Pose.SleepInBed), -330, -60, 820),
                    Friend("bear", 480, Pose.Ears, 1.4f).Feels(Feeling.Scared),
                    Pic("⚡", 130, 300, 320).Comes(.5f)))),
        Letters(),
        YesNo(),
        Gaps(),
        Tap(Place.Forest, "owl", Staging.Book, "Which fairy tale is it?",
            [
                ("Cinderella", "pumpkin-coach"),
                ("the three bears", Porridge),
                ("the town musicians", Musicians.Tower),
                ("the ant and the cricket", Cricket),
            ],
            ("Somebody ate the porridge, and a chair broke.", "the three bears", "Goldilocks ran home, and the bears made pancakes.",
                Page(Place.Forest,
                    Friend("👧🏼", 420, Pose.Run, 1.1f).Dressed("#58BFFF").FacingRight().Moves(1300, Ground, .5f, 1.2f),
                    Friend("🐻", -640, Pose.Hold, 1.4f, holds: "pancake"),
                    Friend("🐻", -240, Pose.Hold, 1.2f, holds: "pancake"),
                    Friend("🐻", 90, Pose.Hold, .8f, holds: "pancake"))),
            ("Four friends stood on each other and shouted.", "the town musicians", "The robber heard them and ran away.",
                Page(new Backdrop(Place.Forest, Mood.Night),
                    Pic(Musicians.Tower, -380, 30, 860),
                    Friend(Musicians.Robber, 250, Pose.Run, 1.2f).FacingRight().Moves(1300, Ground, .7f, 1.3f))),
            ("One worked all summer, and one sang.", "the ant and the cricket", "In winter they had hot soup and loud music.",
                Page(new Backdrop(Place.Snow, Mood.Snow),
                    Pic("🐜", -480, -80, 560),
                    Pic("soup", 0, -230, 320),
                    Pic("🦗", 470, -80, 560),
                    Pic("🎻", 240, 170, 260),
                    Pic("🎵", 0, 60, 180).Moves(-160, 380, .3f, 1.8f)))));

    static Node Leads(string who) => Friend(who, -730, Pose.Point);

    static Node Tap(
        Place place, string host, Staging at, string intro,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(string Line, string Answer, string Then, Node Scene)> asked)
    {
        var part = new C8_L25_V1
        {
            _Answers = [.. asked.Select(a => a.Answer)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            scenes = Group("scenes", 205, 15, 0, 0, asked.Select(a => Later(Large(a.Scene, 1340)))),
        };
        var answers = StageFor(cards, at);
        foreach (var (card, (name, _)) in answers.Cards.Zip(cards)) Named(name, card).Calls(part.OnCardClick);
        var friend = Leads(host);
        return On(place, WithIntro(
            Asked(part, [.. asked.Select(a => a.Line)], [answers.Scenery, friend, .. answers.Cards, AirAbove(friend), part.scenes]),
            intro));
    }

    static Node Large(Node page, float width = 1180) =>
        Panel("scene", 0, 0, width + 30, width * .5625f + 30, Color.White, new PopUp(), Photo(page, 0, 0, width));

    static Node YesNo()
    {
        (string Line, bool IsSo, string Why, Node Page, Node Then)[] asked =
        [
            ("Did Cinderella lose a shoe?", true, "Yes, on the stairs, at midnight.",
                Page(new Backdrop(Place.Castle, Mood.Night),
                    Friend("👸🏻", -380, Pose.Run, 1.15f),
                    Pic("glass-shoe", 330, -260, 300),
                    Pic("🕛", 620, 280, 300)),
                Page(new Backdrop(Place.Castle, Mood.Night),
                    Friend("👸🏻", -380, Pose.Clap, 1.2f),
                    Friend("🤴🏻", 330, Pose.Hold, 1.2f, holds: "glass-shoe"),
                    Pic("💖", 0, 200, 240).Comes(.7f))),
            ("Did Goldilocks sleep in the garden?", false, "No, she slept in a bed.",
                Page(Place.Bedroom,
                    Friend("🐻", -700, Pose.Stand, 1.4f),
                    Friend("🐻", -400, Pose.Stand, 1.2f),
                    Friend("🐻", -140, Pose.Stand, .8f),
                    Pic(Doing("👧🏼", Pose.SleepInBed), 430, -60, 860)),
                Page(Place.Bedroom,
                    Friend("👧🏼", -560, Pose.Run, 1.2f).Dressed("#58BFFF").Moves(-1300, Ground, .5f, 1),
                    Pic(Doing("🐻", Pose.SleepInBed), 330, -60, 860))),
            ("\"It was me.\" Did he tell the truth?", true, "Yes, and that was brave.",
                Page(Place.Street, Broken(), Friend("fox", -330, Pose.Hold, 1.5f, holds: "⚽").Feels(Feeling.Shy)),
                Page(Place.Street,
                    Broken(),
                    Friend("fox", -640, Pose.Clap, 1.3f),
                    Friend("grandma", -200, Pose.Kick, 1.4f),
                    Pic("⚽", -20, -270, 170).Moves(420, 150, .5f, .6f))),
            ("Did Grandma's first phone have games?", false, "No, it had a cord.",
                Page(Place.LivingRoom, Friend("grandma", -330, Pose.Phone, 1.5f), Pic("☎️", 370, -130, 520)),
                Page(Place.LivingRoom,
                    Friend("grandma", -560, Pose.Laugh, 1.4f),
                    Pic("☎️", 620, -210, 380),
                    Pic("skipping-rope", 100, -60, 620),
                    Friend("jun", 100, Pose.Jump, 1.2f))),
        ];
        var part = new C8_L25_V4 { problems = [.. asked.Select(a => Ask(a.Line, a.IsSo ? "yes" : "no", a.Why))], isRelated = true };
        part._relatedParent = Group("questions", 195, 118, 0, 0, asked.Select((a, i) => Later(Group($"question {i + 1}", 0, 0, 0, 0,
            Large(a.Page, 960),
            Later("then", Large(a.Then, 960))))));
        return On(Place.Theatre, Asked(part, [],
            Leads("zarir"),
            part._relatedParent,
            AnswerButton("yes", -45, -265, 420, 130, Color.Green).Calls(part.ButtonClick),
            AnswerButton("no", 435, -265, 420, 130, Color.Orange).Calls(part.ButtonClick)));

        static Node Broken() => Group("window", 420, 100, 0, 0,
            Pic("🪟", 0, 0, 640),
            Turned(0),
            Turned(65),
            Turned(190));

        static Node Turned(float angle)
        {
            var hole = Cut.Wedge("hole", 0, 0, 250, 250, "#24305E");
            hole.Angle = angle;
            return hole;
        }
    }

    // The word is built from letters, and then its picture comes.
    static Node Letters()
    {
        (string Line, string Word, Node Picture)[] asked =
        [
            ("Today we go to the zoo. Yesterday we …", "went",
                Page(Place.Zoo, Pic("🦒", -520, 20, 900), Pic("🚌", 1300, -110, 760).Moves(300, -110, .1f, 1))),
            ("Today I see a lion. A year ago I … one, too.", "saw",
                Page(Place.Zoo, Friend("🦁", 330, Pose.Wave, 1.5f), Friend("owl", -420, Pose.Wave, 1.5f))),
            ("Bears eat honey. Last night Bear … it all.", "ate",
                Page(new Backdrop(Place.Kitchen, Mood.Night), Friend("bear", -280, Pose.Laugh, 1.3f), Pic("🍯", 380, -160, 460).Turns(100, .4f, .6f))),
            ("Frogs sing in summer. This one … in my shoe.", "sang",
                Page(Place.Garden,
                    Pic("🐸", -170, -30, 400),
                    Pic("👞", 0, -130, 760),
                    Pic("🎵", -260, 120, 220).Moves(-560, 400, .2f, 1.8f),
                    Pic("🎶", 380, 120, 220).Moves(640, 400, .5f, 1.8f))),
        ];
        const float middle = 195, size = 160;
        var word = Text("", 140, middle, 50, 900, 190, weight: 800);
        var part = new C8_L25_V3
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            _result = word.Get<Label>(),
            // The picture brings the whole word along, in yellow after a mistake.
            _rightTransform = Group("pictures", middle, 122, 0, 0, asked.Select(a => Later(Group(a.Word, 0, 0, 0, 0,
                Large(a.Picture, 960),
                Whole("word", a.Word, Color.White),
                Later("wrong", Whole("", a.Word, Color.Yellow)))))),
            correctDelay = 2.6f,
            wrongDelay = 2,
        };
        return On(Place.Classroom, WithIntro(
            Asked(part, [.. asked.Select(a => a.Line)],
            [
                Board(),
                Leads("owl"),
                Flat("line", middle, -40, 760, 12, Color.SoftInk.Fade(.5f), 6),
                word,
                // Until its picture comes.
                Pic("❓", middle, 265, 220),
                .. "aegnstw".Select((letter, i) => Panel($"{letter}", middle + (i - 3) * (size + 24), -262, size, size, Color.White,
                    Text($"{letter}", 110, 0, 8, size, size, weight: 800),
                    WrongSign(size * .6f)).Calls(part.OnLetterClick)),
                part._rightTransform,
            ]),
            "Build the word, letter by letter!"));

        static Node Whole(string name, string word, Color color) => Panel(name, 0, -206, 420, 130, color, Text(word, 90, 0, 0, 400, weight: 800));
    }

    static Node Gaps()
    {
        (string Line, Node Page, Node Then)[] asked =
        [
            ("There [were] two crickets under the stone.",
                Page(Place.Garden, Pic("🦗", -480, -200, 400), Pic("🦗", 480, -200, 400), Pic("🪨", 0, -40, 800)),
                Page(Place.Garden, Pic("🦗", -330, -120, 560), Pic("🦗", 330, -120, 560), Pic("🎻", 0, -60, 300), Pic("🪨", 0, 0, 800).Moves(0, 900, 0, .9f))),
            ("I [couldn't] walk, but I could cry.",
                Page(Place.Bedroom, Friend("👶🏻", 0, Pose.Cry, 2.2f, -440)),
                Page(Place.Bedroom, Friend("👶🏻", -900, Pose.Run, 2, -440).Moves(300, -440, 0, 1.8f))),
            ("Dear Grandma, we [took] the train.",
                Page(Place.Station, Pic("🚂", 160, -80, 760), Friend("mei", -560, Pose.Wave, 1.2f)),
                Page(Place.Hills, Friend("grandma", -620, Pose.Cheer, 1.3f), Pic("🚂", 1300, -80, 800).Moves(160, -80, 0, 1.2f))),
            ("We [went] to the zoo by bus.",
                Page(Place.Street, Pic("🚌", -260, -60, 760), Pic("zoo", 560, 0, 600)),
                Page(Place.Zoo, Pic("🦒", 60, 190, 620), Pic("🚌", 0, -140, 860), Friend("pip", -700, Pose.Laugh, 1.2f))),
        ];
        string[] words = ["were", "was", "couldn't", "took", "went"];
        const float width = 300, height = 130;
        Item[] cards = [.. words.Select((w, i) => DragCard(w, width, height, longest: 8).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        var part = new C8_L25_V5
        {
            cards = cards,
            isRelated = true,
            correctDelay = 2.4f,
            itemTranforms = [.. cards.Select((c, i) => Home(c.Node, SideBySide(words.Length, width + 30).ElementAt(i), -250))],
        };
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select(a =>
        {
            var (line, gaps) = LackingSentences.Line(a.Line, 0, -95, 330, 1600);
            var type = (Item.ItemType)(Array.IndexOf(words, gaps[0].Name) + 1);
            gaps[0].Add(new Slot { acceptedItemType = type });
            gaps[0].Add(RightMark(gaps[0].Width, gaps[0].Height));
            part._slotTrasform = [.. part._slotTrasform, gaps[0]];
            part.answerTypeList = [.. part.answerTypeList, type];
            return Later(Group(gaps[0].Name, 0, 0, 0, 0, 
                Panel("paper", 0, 128, 1560, 596, "#FFFDF5"),
                Friend("mei", -600, Pose.Point, .8f, -20),
                Photo(a.Page, 60, 180, 800),
                Later("then", Photo(a.Then, 60, 180, 800)),
                line,
                gaps[0]));
        }));
        return On(Place.Station, WithIntro(
            Asked(part, [.. asked.Select(a => a.Line[..a.Line.IndexOf('[')] + "…" + a.Line[(a.Line.IndexOf(']') + 1)..])],
            [
                part._relatedParent,
                .. part.itemTranforms,
            ]),
            "One word is missing. Bring it!"));
    }
}
