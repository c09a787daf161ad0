using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What is spelled, said to be true, and written to Grandma.
public sealed partial class C8_L25
{
    // The word is built from letters, and then its picture goes on.
    static Node Letters()
    {
        (string Line, string Word, Node Picture)[] asked =
        [
            ("Today we go to the zoo. Yesterday we …", "went", Page(Place.Zoo,
                Friend("🦒", -560, Pose.Stand, 1, -280), Asleep(-60, .8f, -240),
                LeadsTo(Pic("🚌", 1300, -110, 760).Moves(330, -110, .1f, 1), Asleep(330, .5f, 140).Floating().Comes(1.2f)))),
            ("Today I see a lion. A year ago I … one, too.", "saw", Page(Place.Zoo,
                Friend("owl", -620, Pose.Point, 1, -260).FacingRight(),
                Asleep(-130, .8f, -240),
                Friend("🐾🦁", 430, Pose.Stand, .95f, -270),
                LeadsTo(Pic("❤️", -60, 230, 230).Comes(.1f)))),
            ("Bears eat honey. Last night Bear … it all.", "ate", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Asleep(-230, 1.1f, -260),
                Pic("🍯", 480, -80, 420).Floating(),
                LeadsTo(Pic("💤", 100, 260, 260).Comes(.1f), Pic("🐝", 480, 160, 200).Floating().Comes(.4f)))),
            ("Frogs sing in summer. This one … in my shoe.", "sang", Page(Place.Garden,
                Asleep(-640, .75f, -240),
                Pic("🐸", -110, 80, 300).Floating(),
                Pic("👞", 0, -70, 560).Floating(),
                LeadsTo(Pic("🎵", -260, 120, 220).Moves(-560, 260, .2f, 1.4f), Pic("🎶", 380, 120, 220).Moves(640, 260, .5f, 1.4f)))),
        ];
        const float size = 160, width = 1800, height = 590, up = 155;
        var word = Text("", 130, 0, -138, 900, 170, weight: 800);
        var part = new C8_L25_V3
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            _result = word.Get<Label>(),
            isRelated = true,
            _relatedParent = Group("questions", 0, 0, 0, 0, asked.Select(a => Later(Framed(a.Picture, 0, up, width, height)))),
            // The picture brings the whole word along, in yellow after a mistake.
            _rightTransform = Group("pictures", 0, 0, 0, 0, asked.Select(a => Later(Group(a.Word, 0, 0, 0, 0,
                Framed(a.Picture, 0, up, width, height, leadsOn: true),
                Whole("word", a.Word, Color.White),
                Later("wrong", Whole("", a.Word, Color.Yellow)))))),
            correctDelay = 2.6f,
            wrongDelay = 2,
        };
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                Landscape(new(Place.Classroom), 1.2f, 0, 60),
                part._relatedParent,
                // The letters lie on Bear's blanket.
                Box(0, -330, 1860, 400, 60, "#6FA8F0", "#3F78CC").Edged(18, "#FFFFFF"),
                Panel("paper", 0, -138, 700, 126, "#FFFDF5"),
                word,
                .. "aegnstw".Select((letter, i) => Panel($"{letter}", (i - 3) * (size + 44), -288, size, size, Color.White,
                    Text($"{letter}", 120, 0, 8, size, size, weight: 800),
                    WrongSign(size * .6f)).Calls(part.OnLetterClick)),
                part._rightTransform,
            ])
            .Opens(("owl happy", "And at school we wrote words. Build them, letter by letter!", Page(Place.Classroom,
                Friend("owl", -430, Pose.Explain, 1.5f, -430),
                Asleep(430, 1, -400))));

        static Node Whole(string name, string word, Color color) => Panel(name, 0, -138, 700, 126, color, Text(word, 120, 0, 0, 700, weight: 800));
    }

    static Node YesNo()
    {
        (string Line, bool IsSo, string Why, Node Page, Node Then)[] asked =
        [
            ("Did Cinderella lose a shoe?", true, "Yes, on the stairs, at midnight.",
                Page(new Backdrop(Place.Castle, Mood.Night),
                    Cinderella(-430, Pose.Run),
                    Pic("stairs", 230, -190, 560),
                    Pic("glass-shoe", 60, -290, 300),
                    Pic("🕛", 330, 230, 330)),
                Page(new Backdrop(Place.Castle, Mood.Night),
                    Cinderella(-560, Pose.Cheer),
                    Friend("panda", 130, Pose.Hold, 1.3f, -430, "glass-shoe", "👑"),
                    Pic("💖", -230, 260, 240).Comes(.7f))),
            ("Did Goldilocks sleep in the garden?", false, "No, she slept in a bed.",
                Page(Place.Bedroom,
                    C8_L17.Daddy(-760, size: 1.2f, y: -430),
                    C8_L17.Mummy(-450, size: 1.1f, y: -430),
                    C8_L17.Baby(-180, size: 1.1f, y: -430),
                    C8_L17.Goldilocks(220, Pose.SleepInBed, .9f, -430)),
                Page(Place.Bedroom,
                    C8_L17.Goldilocks(0, Pose.SleepInBed, 1.3f, -430),
                    C8_L17.Baby(-620, Pose.Hush, 1.4f, -430),
                    Pic("💤", 60, 300, 260))),
            ("\"It was me.\" Did he tell the truth?", true, "Yes, and that was brave.",
                Page(Place.Street, C8_L11.House(180, true), Friend("fox", -480, Pose.PointUp, 1.4f, -430).Feels(Feeling.Shy), Pic("⚽", -180, -330, 190)),
                Page(Place.Street,
                    C8_L11.House(180, true),
                    Friend("fox", -700, Pose.Clap, 1.1f, -430),
                    Friend("grandma", -260, Pose.Kick, 1.2f, -430).FacingRight())),
            ("Did Grandma's first phone have games?", false, "No, it had a cord.",
                Page(Place.LivingRoom, Friend("grandma", -480, Pose.Phone, 1.3f, -430), Pic("☎️", 200, -130, 560)),
                Page(Place.LivingRoom,
                    Friend("grandma", -620, Pose.Laugh, 1.2f, -430),
                    Pic("☎️", 460, -260, 300),
                    Pic("skipping-rope", 0, -60, 620),
                    Friend("jun", 0, Pose.Jump, 1.2f))),
        ];
        var part = new C8_L25_V4 { problems = [.. asked.Select(a => Ask(a.Line, a.IsSo ? "yes" : "no", a.Why))] };
        return Asked(part, [],
                Own(part, asked.Select(a => a.Page.With(Named("then", Later(a.Then))))),
                AnswerButton("yes", 745, -60, 330, 150, Color.Green).Calls(part.ButtonClick),
                AnswerButton("no", 745, -245, 330, 150, Color.Orange).Calls(part.ButtonClick))
            .Opens(("zarir happy", "On Thursday we were in the theatre. Was it like this? Yes or no?", Page(Place.Theatre,
                Friend("zarir", -430, Pose.Bow, 1.4f, -430),
                Asleep(430, 1, -400))));

        static Node Cinderella(float x, Pose pose) => Friend("mei", x, pose, 1.3f, -430, wears: "👑").Dressed("#6DB5FF", "#3F7BC0", shoes: "#CBEFFF");
    }

    static Node Gaps()
    {
        (string Line, Node Page, Node Then)[] asked =
        [
            ("There [were] two crickets under the stone.",
                Page(Place.Garden, Friend("🦗", -540, Pose.Stand, 1, -310), Friend("🦗", -40, Pose.Stand, 1, -310), Stretched("🪨", -290, 145, 1000, 390), Asleep(600, .8f, -310)),
                Page(Place.Garden, Friend("🦗", -600, Pose.Cheer, 1, -310), Friend("🦗", 60, Pose.Cheer, 1, -310), Pic("🎻", -270, -60, 300).Floating(), Stretched("🪨", -290, 145, 1000, 390).Moves(-290, 1000, 0, .9f), Asleep(600, .8f, -310))),
            ("I [couldn't] walk, but I could cry.",
                Page(Place.Bedroom, Friend("👶🏻", -200, Pose.Cry, 1.25f, -310), Asleep(520, .9f, -310)),
                Page(Place.Bedroom, Friend("👶🏻", -900, Pose.Run, 1.5f, -330).FacingRight().Moves(300, -330, 0, 1.8f))),
            ("Dear Grandma, we [took] the train.",
                Page(Place.Station, Pic("🚂", 260, -60, 620), Friend("mei", -430, Pose.Wave, 1.1f, -330)),
                Page(Place.Hills, Friend("grandma", -620, Pose.Cheer, 1, -330), Pic("🚂", 1300, -60, 620).Moves(0, -60, 0, 1.2f), Asleep(600, .7f, -330))),
            ("We [went] to the zoo by bus.",
                Page(Place.Street, Pic("🚌", -260, -60, 640), Pic("zoo", 480, 0, 560)),
                Page(Place.Zoo, Friend("🦒", 560, Pose.Cheer, 1, -330), Pic("🚌", -60, -90, 620), Asleep(-60, .4f, 150).Floating(), Friend("pip", -650, Pose.Laugh, 1.1f, -330))),
        ];
        string[] words = ["were", "was", "couldn't", "took", "went"];
        const float width = 320, height = 140;
        Item[] cards = [.. words.Select((w, i) => DragCard(w, width, height, longest: 8).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        var part = new C8_L25_V5
        {
            cards = cards,
            isRelated = true,
            correctDelay = 2.4f,
            itemTranforms = [.. cards.Select((c, i) => Home(c.Node, SideBySide(words.Length, width + 30).ElementAt(i), -415))],
        };
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select(a =>
        {
            var (line, gaps) = LackingSentences.Line(a.Line, 0, -225, 330, 1640, 74);
            var type = (Item.ItemType)(Array.IndexOf(words, gaps[0].Name) + 1);
            gaps[0].Add(new Slot { acceptedItemType = type });
            gaps[0].Add(RightMark(gaps[0].Width, gaps[0].Height));
            part._slotTrasform = [.. part._slotTrasform, gaps[0]];
            part.answerTypeList = [.. part.answerTypeList, type];
            return Later(Group(gaps[0].Name, 0, 0, 0, 0,
                Framed(a.Page, 0, 150, 1800, 600),
                LeadsTo(Framed(a.Then, 0, 150, 1800, 600)),
                Panel("paper", 0, -225, 1700, 150, "#FFFDF5"),
                line,
                gaps[0]));
        }));
        var scene = Asked(part, [.. asked.Select(a => a.Line[..a.Line.IndexOf('[')] + "…" + a.Line[(a.Line.IndexOf(']') + 1)..])],
            [
                Landscape(new(Place.Station), 1.2f, 0, 60),
                part._relatedParent,
                .. part.itemTranforms,
            ]);
        // The sentences are written there already.
        part.contentList = [.. asked.Select(_ => "")];
        return scene
            .Opens(("mei happy", "We wrote to Grandma, too. One word is missing. Bring it!", Page(Place.Station,
                Friend("mei", -430, Pose.Write, 1.4f, -430),
                Pic("✉️", 130, 100, 330).Floating(),
                Asleep(560, .9f, -400))));
    }
}
