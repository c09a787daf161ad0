/*
 * Builds three games of the week's test: spelling a verb, saying yes or no, and dragging a word
 * into a sentence. Each method starts from a table named asked, with one row per round, and takes
 * texts, answers and pictures from it in the same order, so a round's number ties them together.
 * The controller, part, is made before the scene, because buttons, pages and slots are fastened to
 * it. Asked then joins everything, and Opens adds the opening for that weekday.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What is spelled, said to be true, and written to Grandma.
public sealed partial class C8_L25
{
    // The word is built from letters, and then its picture goes on.
    static Node Letters()
    {
        (string Line, string Word, Node Page, Node[] Then)[] asked =
        [
            ("Today we go to the zoo. Yesterday we …", "went",
                Page(Place.Zoo, Pic("zoo", 60, 50, 480), Pic("🚌", -520, 50, 640)),
                [Friend("🦒", -190, Pose.Cheer, 1, -200).Comes(.1f)]),
            ("Today I see a lion. A year ago I … one, too.", "saw",
                Page(new Backdrop(Place.Zoo, Mood.Evening), Friend("mei", -720, Pose.Point, 1, -200).FacingRight(), Friend("🐾🦁", -190, Pose.Stand, 1.2f, -200)),
                [Pic("❤️", -460, 260, 230).Floating().Comes(.1f)]),
            ("Bears eat honey. Last night Bear … it all.", "ate",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Pic("🍯", -360, -40, 560).Turned(-80)),
                [Friend("🐝", -720, Pose.Mouth, .6f, 130).Floating().Comes(.1f), Friend("🐝", 30, Pose.Mouth, .6f, 190).Floating().Comes(.4f)]),
            ("Frogs sing in summer. This one … in my shoe.", "sang",
                Page(new Backdrop(Place.Garden, Mood.Evening), Pic("blue shoe", -330, -10, 800), Pic("🐸", -480, 130, 330).Floating(), Pic("front of the blue shoe", -330, -10, 800).Floating()),
                [Pic("🎵", -330, 230, 200).Moves(-130, 330, .2f, 1.4f), Pic("🎶", -700, 230, 200).Moves(-800, 330, .5f, 1.4f)]),
        ];
        const float size = 146;
        var word = Dreamt("", Color.Ink);
        // _Letters and _Answers both hold the whole words, one per round. The children of
        // _rightTransform follow the same order: counting from 0, round 2 pairs "ate" with the two
        // bees.
        var part = new C8_L25_V3
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            _result = word.Get<Label>(),
            // What comes of it, and the whole word after a mistake.
            _rightTransform = Group("pictures", 0, 0, 0, 0, asked.Select(a => Later(Group(a.Word, 0, 0, 0, 0, [.. a.Then, Later("wrong", Dreamt(a.Word, Color.Orange))])))),
            correctDelay = 2.6f,
            wrongDelay = 2,
        };
        // The seven letters are just those that went, saw, ate and sang need, each once. A new
        // word with another letter needs a panel here, and then SideBySide must count eight. The
        // pictures stand last in the list so that they lie over the rest.
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                Own(part, asked.Select(a => a.Page)),
                // Bear dreams the word.
                Asleep(590, .56f, -200),
                Pic("💭", 590, 310, 540).Floating(),
                word,
                .. "aegnstw".Select((letter, i) => Panel($"{letter}", SideBySide(7, 160).ElementAt(i), -296, size, size, Color.White,
                    Text($"{letter}", 108, 0, 8, size, size, weight: 800),
                    WrongSign(size * .6f)).Calls(part.OnLetterClick)),
                part._rightTransform,
            ])
            .Opens(("owl happy", "On Wednesday we wrote words at school. Build them!", Page(Place.Classroom, [Friend("owl", -710, Pose.Explain, 1.35f, -430), .. Week(2)])));

        // Serves both the word being spelled and the orange one after a mistake, so the two lie on
        // the same spot in the bubble.
        static Node Dreamt(string word, Color color) => Text(word, 140, 590, 340, 560, 170, color, weight: 800);
    }

    /// <summary>
    /// IsSo is the answer to Line, and Why has to begin with the same Yes or No, as nothing here
    /// compares them.
    /// </summary>
    static Node YesNo()
    {
        (string Line, bool IsSo, string Why, Node Page, Node Then)[] asked =
        [
            ("Did Cinderella lose a shoe?", true, "Yes, on the stairs, at midnight.",
                Page(new Backdrop(Place.Castle, Mood.Night),
                [
                    .. Enumerable.Range(0, 5).Select(i => Flat("step", 90, -130 - i * 80, 500 + i * 100, 84, i % 2 == 0 ? "#A9B3E0" : "#97A2D6", 10)),
                    Pic("🕛", 90, 230, 300),
                    Cinderella(-560, Pose.Run),
                    Pic("glass-shoe", 90, -130, 320).Floating(),
                ]),
                Page(new Backdrop(Place.Castle, Mood.Night),
                    Cinderella(-560, Pose.Cheer),
                    Friend("panda", 130, Pose.Hold, 1.3f, -430, "glass-shoe", "👑"),
                    Pic("💖", -230, 260, 240).Comes(.7f))),
            ("Did Goldilocks sleep in the garden?", false, "No, she slept in a bed.",
                Page(new Backdrop(Place.Bedroom, Mood.Evening),
                    C8_L17.Daddy(-720, Pose.Mouth, 1.2f, -430).Feels(Feeling.Surprised),
                    C8_L17.Baby(-370, Pose.Point, 1.3f, -430).FacingRight(),
                    C8_L17.Goldilocks(165, Pose.SleepInBed, .87f, -400)),
                Page(new Backdrop(Place.Bedroom, Mood.Evening),
                    C8_L17.Goldilocks(0, Pose.SleepInBed, 1.3f, -430),
                    C8_L17.Baby(-620, Pose.Hush, 1.4f, -430))),
            ("Fox kicked the ball. \"It was me!\" he said. Was that true?", true, "Yes, and that was brave.",
                Page(Place.Street,
                    C8_L11.House(230, true),
                    Friend("fox", -480, Pose.Kick, 1.4f, -430).FacingRight().Does(Pose.Promise, 1.6f).Feels(Feeling.Shy, 1.6f),
                    Pic("⚽", -200, -330, 190).Moves(230, 60, .1f, .5f)),
                Page(Place.Street,
                    C8_L11.House(230, true),
                    Friend("fox", -690, Pose.Clap, 1.1f, -430),
                    Friend("grandma", -190, Pose.Kick, 1.2f, -430).FacingRight())),
            ("Did Grandma's first phone have games?", false, "No, it had a cord.",
                Page(Place.LivingRoom,
                    Friend("grandma", -620, Pose.Laugh, 1.25f, -430),
                    Friend("jun", -200, Pose.Shrug, 1.1f, -430).FacingRight(),
                    Cord("#C2255C", 20, new(330, -250), new(560, -330), new(700, -300), new(960, -330)),
                    Pic("☎️", 230, -150, 480)),
                Page(Place.LivingRoom,
                    Friend("grandma", -620, Pose.Laugh, 1.2f, -430),
                    Pic("☎️", 400, -260, 340),
                    Friend("jun", -60, Pose.Stand, 1.2f, -430).Feels(Feeling.Surprised),
                    // He is wound up in it.
                    Stroke("M -215 170 Q -55 240 105 170 M -225 230 Q -55 300 115 230 M -215 290 Q -55 360 105 290", 24, "#C2255C"),
                    Cord("#C2255C", 24, new(105, -290), new(180, -345), new(270, -330)))),
        ];
        // A row's truth becomes the name of a button: Goldilocks has false, so her problem expects
        // "no". These two words must match the names given to AnswerButton below.
        var part = new C8_L25_V4 { problems = [.. asked.Select(a => Ask(a.Line, a.IsSo ? "yes" : "no", a.Why))] };
        // The list of lines is empty because the questions already travel inside problems. Each
        // Then is tucked into its own page under the name "then", so Own takes both at once; Gaps
        // uses that name, too.
        return Asked(part, [],
                Own(part, asked.Select(a => a.Page.With(Named("then", Later(a.Then))))),
                AnswerButton("yes", 745, -60, 330, 150, Color.Green).Calls(part.ButtonClick),
                AnswerButton("no", 745, -245, 330, 150, Color.Orange).Calls(part.ButtonClick))
            .Opens(("zarir happy", "On Thursday we were in the theatre. Was it like this? Yes or no?", Page(Place.Theatre, [Friend("zarir", -700, Pose.Explain, 1.35f, -430), .. Week(3)])));

        static Node Cinderella(float x, Pose pose) => Friend("mei", x, pose, 1.3f, -430, wears: "👑").Dressed("#6DB5FF", "#3F7BC0", shoes: "#CBEFFF");
    }

    /// <summary>
    /// Square brackets mark the missing word. A Line needs exactly one pair, since a single gap is
    /// used per sentence, and the word inside must be spelled as in words below.
    /// </summary>
    static Node Gaps()
    {
        (string Line, Node Page, Node Then)[] asked =
        [
            ("There [were] two crickets under the stone.",
                Page(Place.Garden, Friend("🦗", -390, Pose.Stand, .8f, -340), Friend("🦗", -30, Pose.Stand, .8f, -340), Stretched("🪨", -220, 40, 900, 480), Asleep(640, .65f, -340)),
                Page(Place.Garden, Friend("🦗", -560, Pose.Cheer, 1, -340), Friend("🦗", 30, Pose.Hold, 1, -340, "🎻"), Stretched("🪨", -220, 40, 900, 480).Floating().Moves(-220, 1000, 0, .9f), Asleep(640, .65f, -340))),
            ("I [couldn't] walk, but I could cry.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("👶🏻", -420, Pose.SitOnTheGround, 1.5f, -330).Feels(Feeling.Cries), Asleep(470, .85f, -330)),
                Page(new Backdrop(Place.Bedroom, Mood.Evening), Friend("👶🏻", -900, Pose.Run, 1.3f, -350).FacingRight().Moves(200, -350, 0, 1.8f))),
            ("Dear Grandma, we [took] the train.",
                Page(Place.Station, Train(330, -130, 330), Friend("mei", -600, Pose.Wave, 1.1f, -350)),
                Page(new Backdrop(Place.Hills, Mood.Evening), Friend("grandma", -620, Pose.Cheer, .95f, -350), Train(1700, -130, 330))),
            ("We [went] to the zoo by bus.",
                Page(Place.Street, Pic("🚌", -330, -130, 580), Asleep(-330, .4f, 0).Floating(), Pic("zoo", 480, -60, 560)),
                Page(Place.Zoo, Friend("🦒", 600, Pose.Cheer, .95f, -350), Pic("🚌", -60, -130, 580), Asleep(-60, .4f, 0).Floating(), Friend("pip", -650, Pose.Laugh, 1.2f, -350))),
        ];
        // The place in this array decides a card's type: were is 1, was 2, couldn't 3, took 4 and
        // went 5. No sentence lacks "was", so that card fits nowhere.
        string[] words = ["were", "was", "couldn't", "took", "went"];
        const float width = 320, height = 140;
        // Adding 1 keeps type 0 free for a word that isn't found further down. The 8 is the length
        // of "couldn't", the longest word.
        Item[] cards = [.. words.Select((w, i) => DragCard(w, width, height, longest: 8).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        var part = new C8_L25_V5
        {
            cards = cards,
            correctDelay = 2.4f,
            itemTranforms = [.. cards.Select((c, i) => Home(c.Node, SideBySide(words.Length, width + 30).ElementAt(i), -450))],
        };
        // Select is lazy, so this body runs while Own walks through the pages. It also adds to two
        // arrays of part, so one walk is right; a second would give each sentence two slots.
        Own(part, asked.Select(a =>
        {
            var (line, gaps) = LackingSentences.Line(a.Line, 0, 345, 330, 1640, 74);
            // For "took" this is 3 + 1 = 4, the same as its card. A word that isn't in the array
            // gives -1 + 1 = 0, and no card has that type, so its gap would stay empty.
            var type = (Item.ItemType)(Array.IndexOf(words, gaps[0].Name) + 1);
            gaps[0].Add(new Slot { acceptedItemType = type });
            gaps[0].Add(RightMark(gaps[0].Width, gaps[0].Height));
            // Slot and type are added side by side, so entry i of both arrays belongs to sentence
            // i. Spreading needs arrays that are not null to begin with.
            part._slotTrasform = [.. part._slotTrasform, gaps[0]];
            part.answerTypeList = [.. part.answerTypeList, type];
            // The paper comes before the line and the gap, or it would cover them.
            return a.Page.With(Named("then", Later(a.Then)), Panel("paper", 0, 345, 1700, 140, "#FFFDF5"), line, gaps[0]);
        }));
        // In the list of lines the bracketed word turns into dots: "We [went] to the zoo by bus."
        // becomes "We … to the zoo by bus." Own runs before this, so the pages are ready when
        // _relatedParent is read, and contentList is replaced after Asked has returned.
        var scene = Asked(part, [.. asked.Select(a => a.Line[..a.Line.IndexOf('[')] + "…" + a.Line[(a.Line.IndexOf(']') + 1)..])], [part._relatedParent, .. part.itemTranforms]);
        // The sentences are written there already.
        part.contentList = [.. asked.Select(_ => "")];
        return scene
            .Opens(("mei happy", "On Friday we wrote to Grandma. One word is missing. Bring it!", Page(Place.Station, [Friend("mei", -690, Pose.Write, 1.05f, -430), .. Week(4)])));
    }
}
