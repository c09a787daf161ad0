/*
 * Puts together a test of six sections in V0: three rounds of tapping a picture, one of spelling,
 * one of yes or no, and one of dragging a missing word. Paint registers six composed pictures
 * under constant names when the module loads, and V0 refers to them by those names. Letters and
 * Gaps build the two sections that need a part of their own, C8_L25_V3 and C8_L25_V5. Both derive
 * the part's lists and the pictures from one array of questions, so that everything lines up by
 * question number.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The test of camp 8: where everybody was, what they did, and what happened once upon a time.</summary>
public sealed class C8_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 8 test", "🏆");

    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["pip", "mei"];

    /// <summary>
    /// Names under which Paint registers the pictures and V0 asks for them. Being constants, they
    /// cannot drift apart between the two.
    /// </summary>
    const string
        Shoe = "cinderella with one shoe",
        Awake = "three bears at her bed",
        Window = "fox and a broken window",
        Phone = "grandma's first phone",
        Cricket = "an ant and a cricket",
        Porridge = "three bears and their bowls";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code in it runs, so
    /// the names exist before V0 needs them. For that the method must stay static, without
    /// parameters or result, and at least internal. The warning is switched off because it advises
    /// against such initializers in libraries.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The picture is handed over as a function, so building it is left to Sprite.Paint. The
        // group reaches from -300 to 300 each way, and friends stand at -290, just inside the
        // lower edge.
        Sprite.Paint(Shoe, 512, () => Group("", 0, 0, 600, 600, Friend("👸🏻", -80, Pose.Hold, 1.02f, -290, "glass-shoe"), Pic("🕛", 190, 190, 170)));
        Sprite.Paint(Awake, 512, () => Group("", 0, 0, 600, 600,
            Pic("🐻", -200, 140, 220),
            Pic("🐻", 0, 180, 190),
            Pic("🐻", 170, 130, 150),
            Friend("👧🏼", 0, Pose.WakeUp, .8f, -290),
            Flat("blanket", 0, -210, 520, 150, "#5CB8E8", 40)));
        // The wedges come after the window because they have to lie over it to look like holes;
        // the first has the same centre, 110, 120.
        Sprite.Paint(Window, 512, () => Group("", 0, 0, 600, 600,
            Pic("🪟", 110, 120, 360),
            Cut.Wedge("hole", 110, 120, 130, 150, "#24305E"),
            Cut.Wedge("hole", 150, 80, 110, 100, "#24305E", 40),
            Friend("fox", -110, Pose.Hold, .95f, -290, "⚽").Feels(Feeling.Shy)));
        Sprite.Paint(Phone, 512, () => Group("", 0, 0, 600, 600, Friend("grandma", -90, Pose.Phone, 1, -290), Pic("☎️", 170, -170, 260)));
        // The corn above the ant and the violin above the cricket fit the clue that one worked and
        // one sang.
        Sprite.Paint(Cricket,
            512,
            () => Group("", 0, 0, 600, 600, Pic("🐜", -140, -70, 300), Pic("🌽", -150, 160, 170), Pic("🦗", 150, -110, 310), Pic("🎻", 170, 140, 180)));
        // Bears and bowls share their columns, -170, 60 and 220, and shrink together: 280, 230,
        // 160 above and 250, 200, 140 below. The smallest bowl is the plain one, which fits the
        // clue that somebody ate the porridge.
        Sprite.Paint(Porridge, 512, () => Group("", 0, 0, 600, 600,
            Pic("🐻", -170, 110, 280),
            Pic("🐻", 60, 120, 230),
            Pic("🐻", 220, 90, 160),
            Pic("porridge", -170, -150, 250),
            Pic("porridge", 60, -160, 200),
            Pic("plain-bowl", 220, -170, 140)));
    }

    /// <summary>
    /// In the tapping rounds the choices come first, as name and picture, and then the questions,
    /// each with the name of its right choice; the two spellings must agree. Some choices are never
    /// right and only make it harder: "Mum phoned" in the second round and "Cinderella" in the
    /// last.
    /// </summary>
    public Node V0() => Test(
        TestTap(Place.Street,
            Staging.Gallery, "Where was it?",
            [("aquarium", "C8_L01/aquarium"), ("stadium", "🏟️"), ("countryside", "C8_L01/countryside"), ("hotel", "🏨"), ("platform", "station")],
            ("Bear shouted \"Goal!\" Where was he?", "stadium"),
            ("Two sharks looked at Mei through the glass.", "aquarium"),
            ("We were quiet, and the cows were, too.", "countryside"),
            ("Dad was on floor nine, under a bed.", "hotel"),
            ("It was six o'clock, and the train came in.", "platform")),
        TestTap(Place.Garden,
            Staging.Photos, "What did they do yesterday?",
            [
                ("Fox swam", Doing("fox", Pose.Swim)),
                ("Mum phoned", Doing("mum", Pose.Phone)),
                ("Grandpa dug", Doing("grandpa", Pose.Dig)),
                ("Panda painted", Doing("panda", Pose.Paint)),
                ("Rabbit slept", Doing("rabbit", Pose.SleepInBed)),
                ("Jun threw", Doing("jun", Pose.Throw)),
            ],
            ("Now he's wet, and he has a fish in his pocket.", "Fox swam"),
            ("There's a hole in the garden, and a potato in his hand.", "Grandpa dug"),
            ("The fence is pink, and so is he.", "Panda painted"),
            ("The ball is on the roof.", "Jun threw"),
            ("She didn't hear the thunder.", "Rabbit slept")),
        Letters(),
        On(Place.Theatre,
            TestYesNo(
                (Shoe, "Did Cinderella lose a shoe?", true, "Yes, on the stairs, at midnight."),
                (Awake, "Did Goldilocks sleep in the garden?", false, "No, she slept in a bed."),
                (Window, "\"It was me.\" Did he tell the truth?", true, "Yes, and that was brave."),
                (Phone, "Did Grandma's first phone have games?", false, "No, it had a cord."))),
        Gaps(),
        TestTap(Place.Forest,
            Staging.Book, "Which fairy tale is it?",
            [
                ("Cinderella", "pumpkin-coach"),
                ("the three bears", Porridge),
                ("the town musicians", Musicians.Tower),
                ("the ant and the cricket", Cricket),
            ],
            ("Somebody ate the porridge, and a chair broke.", "the three bears"),
            ("Four friends stood on each other and shouted.", "the town musicians"),
            ("One worked all summer, and one sang.", "the ant and the cricket")));

    // The word is built from letters, and then its picture comes.
    static Node Letters()
    {
        (string Line, string Word, Node Picture)[] asked =
        [
            ("Today we go to the zoo. Yesterday we …", "went", Group("", 0, 0, 0, 0, Pic("zoo", 140, 0, 230), Pic("🚌", -140, -10, 250))),
            ("Today I see a lion. A year ago I … one, too.", "saw", Group("", 0, 0, 0, 0, Pic("🦁", 0, 0, 250))),
            ("Bears eat honey. Last night Bear … it all.", "ate",
                Group("", 0, 0, 0, 0, Pic("🍯", 130, 0, 220), Friend("bear", -130, Pose.Laugh, .5f, -135))),
            ("Frogs sing in summer. This one … in my shoe.", "sang",
                Group("", 0, 0, 0, 0, Pic("👞", 0, -30, 250), Pic("🐸", 40, 60, 130), Pic("🎵", -170, 60, 110))),
        ];
        // The seven keys are centred on middle, 160 + 24 = 184 apart: a at 195 - 3 × 184 = -357, n
        // at 195, w at 747.
        const float middle = 195, size = 160;
        // Starts empty and is filled by C8_L25_V3, which adds the name of each rightly tapped key.
        var word = Text("", 140, middle, 50, 900, 190, weight: 800);
        // The order of the pictures must follow that of the words, as the part picks them by
        // question number. The yellow panel lies at 265 - 215 = 50, the height of the word being
        // built, which is hidden after a mistake.
        var part = new C8_L25_V3
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            _result = word.Get<Label>(),
            // After a mistake the picture brings the word along.
            _rightTransform = Group("pictures", middle, 265, 0, 0, asked.Select(a => Later(Group(a.Word, 0, 0, 0, 0,
                Panel("frame", 0, 0, 640, 290, Color.White, new PopUp()),
                a.Picture,
                Later("wrong", Panel("", 0, -215, 420, 140, Color.Yellow, Text(a.Word, 90, 0, 0, 400, weight: 800))))))),
        };
        // The keys are not given to the part as _keys, so they stay in view when the word is
        // built. Each is named by its letter, which is what OnLetterClick compares.
        return On(Place.Classroom, WithIntro(
            Asked(part, [.. asked.Select(a => a.Line)],
            [
                Board(),
                Host(),
                Flat("line", middle, -40, 760, 12, Color.SoftInk.Fade(.5f), 6),
                word,
                // Until its picture comes.
                Pic("❓", middle, 265, 220),
                part._rightTransform,
                .. "aegnstw".Select((letter, i) => Panel($"{letter}", middle + (i - 3) * (size + 24), -262, size, size, Color.White,
                    Text($"{letter}", 110, 0, 8, size, size, weight: 800),
                    WrongSign(size * .6f)).Calls(part.OnLetterClick)),
            ]),
            "Build the word, letter by letter!"));
    }

    /// <summary>
    /// Shows a photo above each sentence and asks for the word that is in brackets.
    /// </summary>
    static Node Gaps()
    {
        (string Line, Node Page)[] asked =
        [
            ("There [were] two crickets under the stone.",
                Page(Place.Garden, Pic("🪨", 0, -40, 760), Pic("🦗", -480, -260, 330), Pic("🦗", 480, -260, 330))),
            ("I [couldn't] walk, but I could cry.", Page(Place.Bedroom, Friend("👶🏻", 0, Pose.Cry, 2.2f, -440))),
            ("Dear Grandma, we [took] the train.", Page(Place.Station, Pic("🚂", 160, -80, 760), Friend("mei", -560, Pose.Wave, 1.2f))),
            ("We [went] to the zoo by bus.", Page(Place.Street, Pic("🚌", -260, -60, 760), Pic("zoo", 560, 0, 600))),
        ];
        // "was" fits no sentence here. The other four must be spelled as in the brackets, or their
        // gap would accept no card.
        string[] words = ["were", "was", "couldn't", "took", "went"];
        const float width = 300, height = 130;
        // Types count from 1 in the order of words: were 1, was 2, couldn't 3, took 4, went 5.
        Item[] cards = [.. words.Select((w, i) => DragCard(w, width, height, longest: 8).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        // Cards and frames are paired by position whenever a question starts, so both come from
        // the same list.
        var part = new C8_L25_V5
        {
            cards = cards,
            isRelated = true,
            itemTranforms = [.. cards.Select((c, i) => Home(c.Node, SideBySide(words.Length, width + 30).ElementAt(i), -250))],
        };
        // Has to be set before the scene below reads it. Making the groups also fills
        // _slotTrasform and answerTypeList, one entry for each question in turn.
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select(a =>
        {
            var (line, gaps) = LackingSentences.Line(a.Line, 0, -85, 330, 1600);
            // For "couldn't" this is 2 + 1 = 3, the type of its card; a word missing from the list
            // would give 0, which no card has.
            var type = (Item.ItemType)(Array.IndexOf(words, gaps[0].Name) + 1);
            gaps[0].Add(new Slot { acceptedItemType = type });
            gaps[0].Add(RightMark(gaps[0].Width, gaps[0].Height));
            // Added in the order of the questions, because ClickRight takes the gap at sectionNo
            // to mark it.
            part._slotTrasform = [.. part._slotTrasform, gaps[0]];
            part.answerTypeList = [.. part.answerTypeList, type];
            // There is no child called "then" in this group, so C8_L25_V5 has nothing to hide or
            // show in it and the photo stays after the right card.
            return Later(Group(gaps[0].Name, 0, 0, 0, 0, Panel("paper", 0, 130, 1500, 560, "#FFFDF5"), Photo(a.Page, 0, 180, 760), line, gaps[0]));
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
