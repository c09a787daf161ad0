/*
 * Builds three games on the stories of the camp: spelling a past form, judging a statement, and
 * dragging a missing word into a letter. Each method keeps its questions in one array of tuples
 * and projects from it the lists for its part (C8_L25_V3, V4 or V5) as well as the pages to look
 * at. The part finds all of these by the number of the question, so the lists must stay equally
 * long and in the same order. Each question also has a second page, which the part keeps hidden
 * under the name "then" and shows after the right answer. The scene is put together by Asked, and
 * Opens gives it an opening page.
 */
namespace Kestova.Camps;

// What is spelled, said to be true, and written to Grandma.
public sealed partial class C8_L25
{
    // The word is built from letters, and then its picture goes on.
    static Node Letters()
    {
        (string Line, string Word, Node Page, string Next, Node Then)[] asked =
        [
            ("We go by bike every day. Yesterday we … by camel.", "went",
                Page(Place.Desert, Friend("jun", -590, Pose.RideAHorse, 1.4f, -430, "🐪"), Pic("🚲", -60, -225, 520)),
                "The camel was tired, and it went home by taxi.",
                Page(Place.Desert, Mood.Evening, Group("out of the roof", -145, 250, 370, 380, new Mask(), Friend("🐪", -170, Pose.Stand, 1.3f, -482).Floating()), Pic("🚕", -220, -83, 950), Asleep(650, .6f, -400))),
            ("I see this lion every day. Yesterday I … him, too.", "saw",
                Page(Place.Zoo, Friend("mei", -710, Pose.Point, 1.2f, -430).FacingRight().Feels(Feeling.Surprised), Friend("🐾🦁", -150, Pose.Stand, 1.35f, -430)),
                "I saw him at the hairdresser's. He was pink!",
                Page(Place.Room, Friend(Dyed("🐾🦁", "#FF8FC4"), -80, Pose.Sit, 1.4f, -430), Friend("pip", -670, Pose.Hold, 1.25f, -430, "hair-dryer").FacingRight(), Asleep(650, .6f, -400))),
            ("Mice like cheese. Last night Mouse … it all.", "ate",
                Page(Place.Kitchen, Mood.Night, Friend("mouse", -650, Pose.Stand, 1.5f, -430).Round(1).Feels(Feeling.Content), Table(-100, -430, 640, 230),
                    Box(185, 45, 230, 36, 10, "#5E9BE0", "#3B78C2").Turned(-35), Box(80, -90, 240, 220, 16, "#7FB8F5", "#5E9BE0"), Pic("🧀", 80, -90, 180),
                    Pic("🍽️", -220, -150, 340), Pic("crumbs", -220, -143, 130)),
                "Mouse ate so much that she's as round as the moon.",
                Page(Place.Hills, Mood.Night, Glowing("🌕", 130, 130, 480), Friend("mouse", -430, Pose.Stand, 1.4f, -430).Round(1).Feels(Feeling.Surprised), Asleep(650, .6f, -400))),
            ("Frogs like to sing. Last night one … very loudly.", "sang",
                Page(Place.Bedroom, Mood.Night,
                    Friend("jun", -750, Pose.Ears, 1.2f, -430).Feels(Feeling.Angry),
                    Friend("🐸", -130, Pose.Sing, 1.25f, -430).Feels(Feeling.Sings),
                    Pic("🎵", 190, 300, 220),
                    Pic("🎶", 210, 30, 200)),
                "It sang on Bear's bed, and Bear slept on.",
                Page(Place.Bedroom, Mood.Night,
                    Friend("🐸", -440, Pose.Sing, .75f, 5).Floating().Feels(Feeling.Sings).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f),
                    Asleep(-100, 1.25f, -430),
                    Pic("🎵", -90, 330, 210))),
        ];
        // Keys are 122 wide and stand 136 apart, which leaves 14 between them. The first three
        // letters form the upper row: a at 385 + 136 = 521, e at 657, g at 793. The other four
        // start one column further left in the lower row: n at 385, s at 521, t at 657, w at 793.
        const float size = 122;
        // The label starts empty. C8_L25_V3 holds it as _result, adds each right letter to it and
        // clears it for the next question, so the node placed in the scene below must be this same
        // one.
        var word = Dreamt("", Color.Ink);
        // The part checks taps against _Letters and picks the child of _rightTransform by question
        // number. Each child needs both names, "then" and "wrong", since ShowRightObject switches
        // one on and the other off, and Lacks reports a missing one. A single wrong letter decides
        // the question; wrongDelay then goes to NextStep while the whole word stands there in
        // orange.
        var part = new C8_L25_V3
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            _result = word.Get<Label>(),
            // What comes of it, and the whole word after a mistake.
            _rightTransform = Group("pictures", 0, 0, World.Width, World.Height, asked.Select(a => Later(Group(a.Word, 0, 0, World.Width, World.Height,
                Later(Group("then", 0, 0, World.Width, World.Height, a.Then, Panel("paper", 620, 330, 440, 190, "#FFFDF5"), Text(a.Word, 130, 620, 336, 420, 170, Color.Orange, weight: 800))),
                Later("wrong", Dreamt(a.Word, Color.Orange)))))),
            contentList2 = [.. asked.Select(a => a.Next)],
            clipList2 = Spoken(asked.Select(a => a.Next)),
            wrongDelay = 2,
        };
        // A key is named by its one letter, because OnLetterClick compares that name with the
        // letter due: for "went", a tap on "e" counts as wrong until "w" is there. The seven keys
        // cover the four words exactly, so a new word may need a new key. They share one group
        // because the part hides them together when the word is built, and shows them again with
        // the next question.
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                Own(part, asked.Select(a => a.Page)),
                // Bear dreams the word.
                Asleep(560, .52f, -420),
                Pic("💭", 590, 320, 500),
                word,
                part._keys = Group("letters", 0, 0, 0, 0, "aegnstw".Select((letter, i) => Panel($"{letter}", 385 + (i < 3 ? i + 1 : i - 3) * 136, i < 3 ? 100 : -34, size, size, Color.White,
                    Text($"{letter}", 96, 0, 8, size, size, weight: 800),
                    WrongSign(size * .6f)).Calls(part.OnLetterClick))),
                part._rightTransform,
            ])
            .Opens(("owl happy", "On Wednesday we wrote words at school. Build them!", Page(Place.Classroom, [Friend("owl", -710, Pose.Explain, 1.35f, -430), .. Week(2, "🐸", Pose.Cheer)])));

        // Used for the word being built and for the orange one after a mistake. Both get the same
        // place and size, so the full word appears just where the hidden, half-built one was.
        static Node Dreamt(string word, Color color) => Text(word, 140, 590, 345, 560, 170, color, weight: 800);
    }

    /// <summary>
    /// Asks whether four statements are true. IsSo decides which button is right, and Why goes to
    /// the part together with the line. In the first picture the stairs widen downwards: step 0 is
    /// 500 wide at -130, step 4 is 900 wide at -450. Each is 84 high but only 80 below the last, so
    /// they overlap by 4 and no gap shows.
    /// </summary>
    static Node YesNo()
    {
        (string Line, bool IsSo, string Why, Node Page, Node Then)[] asked =
        [
            ("Did Cinderella lose a shoe?", true, "Yes, and the prince found it.",
                Page(Place.Castle, Mood.Night,
                [
                    .. Enumerable.Range(0, 5).Select(i => Flat("step", 90, -130 - i * 80, 500 + i * 100, 84, i % 2 == 0 ? "#A9B3E0" : "#97A2D6", 10)),
                    Pic("🕛", 90, 230, 300),
                    Cinderella(-560, Pose.Run),
                    Pic("glass-shoe", 90, -130, 320),
                ]),
                Page(Place.Castle, Mood.Night,
                    Cinderella(-660, Pose.Cheer),
                    Friend("panda", 270, Pose.Explain, 1.3f, -430, wears: "👑"),
                    Table(-190, -430, 330, 170),
                    Pic("glass-shoe", -190, -110, 320),
                    Pic("💖", -190, 260, 240).Comes(.7f))),
            ("Did Goldilocks sleep in the garden?", false, "No, she slept in Baby's bed. Hush!",
                Page(Place.Bedroom, Mood.Evening,
                    C8_L17.Daddy(-720, Pose.Mouth, 1.2f, -430).Feels(Feeling.Surprised),
                    C8_L17.Baby(-370, Pose.Point, 1.3f, -430).FacingRight(),
                    C8_L17.Goldilocks(165, Pose.SleepInBed, .87f, -400)),
                Page(Place.Bedroom, Mood.Evening,
                    C8_L17.Goldilocks(0, Pose.SleepInBed, 1.3f, -430),
                    C8_L17.Baby(-650, Pose.Hush, 1.8f, -430).FacingRight())),
            ("Fox kicked the ball. \"It was me!\" he said. Was that true?", true, "Yes, and that was brave.",
                Page(Place.Street,
                    C8_L11.House(230, true),
                    Friend("fox", -480, Pose.Kick, 1.4f, -430).FacingRight().Does(Pose.Promise, 1.6f).Feels(Feeling.Shy, 1.6f),
                    Pic("⚽", -200, -330, 190).Moves(230, 60, .1f, .5f)),
                Page(Place.Street,
                    C8_L11.House(230, true),
                    Friend("fox", -680, Pose.Hold, 1.15f, -430, "⚽").Feels(Feeling.Shy),
                    Friend("grandma", -200, Pose.Clap, 1.2f, -430))),
            ("Did Grandma's first phone have games?", false, "No, but it had a very long cable.",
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
        // The answers are the strings "yes" and "no", the same that the two buttons below are made
        // with; change them together.
        var part = new C8_L25_V4 { problems = [.. asked.Select(a => Ask(a.Line, a.IsSo ? "yes" : "no", a.Why))] };
        // The list of lines is empty because the questions are already in problems. Pages and
        // problems come from the same array, so C8_L25_V4 can find both by sectionNo. It looks for
        // "then" by name and skips it silently when there is none, so a misspelt name would only
        // show as a picture that never changes.
        return Asked(part, [],
                Own(part, asked.Select(a => a.Page.With(Named("then", Later(a.Then))))),
                AnswerButton("yes", 745, -60, 330, 150, Color.Green).Calls(part.ButtonClick),
                AnswerButton("no", 745, -245, 330, 150, Color.Orange).Calls(part.ButtonClick))
            .Opens(("zarir happy", "On Thursday we were at the theatre. Was it like this? Yes or no?", Page(Place.Theatre, [Friend("zarir", -700, Pose.Explain, 1.35f, -430), .. Week(3, "🐈", Pose.Wave)])));

        // Keeps her dress, size and ground the same on both castle pages; only place and pose
        // differ. She wears one shoe because the other is drawn by itself on each of these pages.
        static Node Cinderella(float x, Pose pose) => Friend("mei", x, pose, 1.3f, -430, wears: "👑").Dressed("#6DB5FF", "#3F7BC0", shoes: "#CBEFFF").Wears(Clothes.OneShoe);
    }

    /// <summary>
    /// The brackets in a Line mark the gap and also name the word that belongs there. From that one
    /// word come the gap, the type of card it accepts, and the spoken line with "…" in its place.
    /// </summary>
    static Node Gaps()
    {
        (string Line, Node Page, string Next, Node Then)[] asked =
        [
            ("There [were] two crickets under the stone.",
                Page(Place.Garden, Musicians.Animal("🦗", -680, .9f, -350), Musicians.Animal("🦗", 110, .9f, -350, true),
                    // Somebody else's feet are there, too.
                    Box(-420, -295, 120, 120, 50, "#9BD86F", "#5DAA3F"), Box(-180, -295, 120, 120, 50, "#9BD86F", "#5DAA3F"), Stretched("🪨", -290, -75, 860, 480), Asleep(650, .65f, -340)),
                "Then the stone woke up. It was a turtle!",
                Page(Place.Garden, Friend("🐢", -130, Pose.Wave, 1.3f, -340), Friend("🦗", -730, Pose.Cheer, .7f, -340).FacingRight(), Friend("🦗", 300, Pose.Cheer, .7f, -340), Asleep(740, .45f, -340))),
            ("I [couldn't] walk, but I could cry.",
                Page(Place.Bedroom, Mood.Night, Friend("👶🏻", -420, Pose.SitOnTheGround, 1.5f, -330).Feels(Feeling.Cries), Asleep(470, .85f, -330)),
                "Then I ran, and Dad couldn't catch me!",
                Page(Place.Park, Friend("dad", -900, Pose.Run, .8f, -350).FacingRight().Feels(Feeling.Surprised).Moves(-430, -350, 0, 1.6f), Friend("👶🏻", -200, Pose.Run, 1.25f, -350).FacingRight().Feels(Feeling.Laughs).Moves(350, -350, 0, 1.6f))),
            ("Dear Grandma, we [took] the train.",
                Page(Place.Station, Friend("mei", 410, Pose.Wave, .75f, -150).Floating(), Friend("fox", 610, Pose.Cheer, .7f, -150).Floating(), Pic("wagon", 510, -165, 500), Train(-150, -130, -150)),
                "The wind took Grandma's hat, and the train wore it.",
                Page(Place.Hills, Mood.Evening, Friend("grandma", -650, Pose.Head, .9f, -350).Feels(Feeling.Surprised), Train(330, -130, 330), Pic("👒", -650, 220, 260).Moves(-15, 110, .2f, .9f))),
            ("We [went] to the zoo by bus.",
                Page(Place.Street, Bus(-430),
                    Musicians.Animal("🦒", 420, 1.2f, -350),
                    Grounds.Stretched("white fence", 420, -270, 900, 210, "#E0A36C"),
                    Box(420, -215, 420, 190, 40, "#3F8F5B", "#2B6B42"), Text("ZOO", 150, 420, -210, 400, 170, color: "#FFD23F", weight: 800)),
                "The bus was tired, so an elephant pulled it home.",
                Page(Place.Street, Mood.Evening, Cord("#8A4B2A", 22, new(-470, -150), new(-130, -215), new(170, -200)), Musicians.Animal("🐘", -520, 1.5f, -350), Bus(400))),
        ];
        // Each word in brackets must be found here, spelled the same. "was" belongs to no sentence
        // and is there to be told apart from "were".
        string[] words = ["took", "were", "went", "was", "couldn't"];
        // The width also sets the step of the row, width + 30 = 350, so the frames move along when
        // the cards are made wider.
        const float width = 320, height = 140;
        // A card's type is its place in words plus one: took 1, were 2, went 3, was 4, couldn't 5.
        Item[] cards = [.. words.Select((w, i) => DragCard(w, width, height, longest: 8).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        // Frames are made from the cards in the same order, because DisplayContent pairs the two
        // and puts each card back into its own frame before a question. A card without a frame
        // would not come back.
        var part = new C8_L25_V5
        {
            cards = cards,
            contentList2 = [.. asked.Select(a => a.Next)],
            clipList2 = Spoken(asked.Select(a => a.Next)),
            itemTranforms = [.. cards.Select((c, i) => Home(c.Node, SideBySide(words.Length, width + 30).ElementAt(i), -450))],
        };
        // This runs before the scene is put together, since the scene reads part._relatedParent.
        // The function also fills two arrays of the part as it goes, so it has to run once for
        // each question, in order.
        Own(part, asked.Select(a =>
        {
            // Only the first gap is used below, so a sentence should have just one pair of
            // brackets.
            var (line, gaps) = LackingSentences.Line(a.Line, 0, 345, 330, 1640, 74);
            // For "were" the index is 1 and the type 2, the same as on its card. A word that is
            // not in the list gives -1 + 1 = 0, which no card has.
            var type = (Item.ItemType)(Array.IndexOf(words, gaps[0].Name) + 1);
            gaps[0].Add(new Slot { acceptedItemType = type });
            // ClickRight looks in the gap for a child called "right" and shows it when the card
            // has come.
            gaps[0].Add(RightMark(gaps[0].Width, gaps[0].Height));
            // Position in this array is the number of the question: ClickRight reads it at
            // sectionNo.
            part._slotTrasform = [.. part._slotTrasform, gaps[0]];
            part.answerTypeList = [.. part.answerTypeList, type];
            // Paper, line and gap stand beside "then" and not inside it, so the sentence stays
            // when the picture changes.
            return a.Page.With(Named("then", Later(a.Then)), Panel("paper", 0, 345, 1700, 140, "#FFFDF5"), line, gaps[0]);
        }));
        // "There [were] two crickets" becomes "There … two crickets". A line without brackets
        // would throw here, as IndexOf gives -1. Asked gets these lines first; contentList is
        // replaced only afterwards, still with one entry for each question.
        var scene = Asked(part, [.. asked.Select(a => a.Line[..a.Line.IndexOf('[')] + "…" + a.Line[(a.Line.IndexOf(']') + 1)..])], [part._relatedParent, .. part.itemTranforms]);
        // The sentences are written there already.
        part.contentList = [.. asked.Select(_ => "")];
        // The openings pass 2 for Wednesday, 3 for Thursday and 4 for Friday, so the number has to
        // follow the day in the text.
        return scene
            .Opens(("mei happy", "On Friday we wrote to Grandma. One word is missing. Bring it!", Page(Place.Station, [Friend("mei", -690, Pose.Write, 1.05f, -430), .. Week(4, "🐧", Pose.Wave)])));
    }
}
