/*
 * Builds three small crosswords from plain letter grids, and the game that fills them with letter
 * cards. V7 starts from one table of grids, words and scenes and works out the rest: WayOf finds
 * each word's cells, a cell shared by two words is kept once, and each cell becomes a box and a
 * question. NameOf ties a box to its question and highlight, and a number from 1 on ties a word to
 * its button. The part is filled first, then PlacesFor gives it the boxes, and only then can the
 * sheets be put together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Three things stand before whoever needs them. The child taps one, and its letters lie there; words that cross share theirs. Then what is written happens.
public sealed partial class C8_L09
{
    /// <summary>
    /// Words are numbered on across the sheets, so each crossing needs exactly C8_L09_V7.OnASheet
    /// of them, or later words would be counted to the wrong sheet.
    /// </summary>
    public Node V7()
    {
        const string tie = "tie";
        // They stand behind a table, or at the platform's edge.
        static Node Needs(Place place, string who, Pose pose, float y) => Page(place, Friend(who, -660, pose, 1.2f, y));

        (string[] Grid, Node Before, (string Word, Sprite Picture, string Clue, string Reply, Node Seen)[] Words)[] crossing =
        [
            (["....T...", "....I..K", "SUITCASE", "....K..Y", "....E...", "....T..."],
                Needs(Place.Bedroom, "dad", Pose.Shrug, -400),
                [
                    ("suitcase", "🧳", "Suitcase. Your clothes travel in it.", "It's full of wet socks.",
                        Page(Place.Bedroom, Friend("dad", -470, Pose.Stand, 1.15f).Feels(Feeling.Tired), Pic("🧳", 260, -60, 560),
                            Pic("🧦", 260, 60, 260).Floating().Moves(-60, 330, .1f, .6f), Pic("🧦", 260, 60, 260).Floating().Moves(620, 260, .3f, .6f), Pic("💦", 300, 320, 230).Floating().Comes(.5f))),
                    ("ticket", "🎫", "Ticket. No seat without it!", "No, Jun! It isn't a sandwich!",
                        Page(Place.Station, Friend("jun", 60, Pose.Eat, 1.5f, -430, "🎫").Feels(Feeling.Yummy), Friend("dad", -600, Pose.Head, 1.1f).Feels(Feeling.Scared))),
                    ("key", "🔑", "Key. It's always in the other pocket.", "Thank you! Good-bye, room 909.",
                        Hall(430, Friend("zarir", -90, Pose.Hold, 1.3f, -400, "🔑", "peaked-cap"), Friend("mei", -620, Pose.Wave, 1.15f, -400))),
                ]),
            (["...H....", "...O..T.", "PLATFORM", "...E..A.", "...L..I.", "......N."],
                Needs(Place.Station, "mei", Pose.Think, -240),
                [
                    ("platform", PictureOf("platform"), "Platform. We wait here.", "Platform nine! Run!",
                        Page(Place.Station, Friend("mei", 520, Pose.Run, 1.15f).FacingRight(), Friend("jun", 40, Pose.Run, 1.2f).FacingRight(), Friend("dad", -480, Pose.Run, 1.05f).FacingRight().Feels(Feeling.Tired),
                            Pill("sign", 780, 260, 230, 230, "#24406B", Text("9", 190, 0, 0, 230, color: Color.White, weight: 800)))),
                    ("hotel", PictureOf("hotel"), "Hotel. It has a hundred beds.", "Bye-bye, hotel! Dad, that's their pillow!",
                        Page(new Backdrop(Place.Street, Mood.Evening), Pic("🏨", 440, 60, 880), Friend("mei", -80, Pose.Wave, 1.1f, -400).FacingRight(), Friend("dad", -600, Pose.Carry, 1.1f, -400, "pillow").Feels(Feeling.Shy))),
                    ("train", "🚆", "Train. It never leaves its rails.", "We're in! But Dad isn't.",
                        Page(Place.Station, Wagon(260, -30, 1300, AtWindow("jun"), AtWindow("mei"), AtWindow("mum", Pose.Mouth, .7f)), Friend("dad", -690, Pose.Run, 1.05f, -400).FacingRight().Feels(Feeling.Scared))),
                ]),
            ([".POSTCARD", "....I....", "SOUVENIR."],
                Needs(Place.LivingRoom, "grandma", Pose.Think, -370),
                [
                    ("postcard", Card, "Postcard. It has a picture and a stamp.", "It was in Egypt!",
                        Page(Place.LivingRoom, Pic("🐪", 480, -10, 780), Friend("grandma", -320, Pose.Hold, 1.25f, -400, Card).Feels(Feeling.Surprised))),
                    ("souvenir", PictureOf("souvenir"), "Souvenir. It says: I was there!", "For me? Oh, thank you!",
                        Page(new Backdrop(Place.LivingRoom, Mood.Evening), Friend("grandma", -260, Pose.Hold, 1.25f, -400, Souvenir).Feels(Feeling.Happy), Friend("mei", 380, Pose.Clap, 1.25f, -400), Pic("💛", 90, 330, 200).Floating().Comes(.3f))),
                    ("tie", tie, "Tie. Dad has it round his neck.", "No, Jun! It isn't a kite!",
                        Page(Place.Hills, Stroke("M 60 60 Q 260 60 420 -160", 10, "#FFFFFF"), Pic(tie, 470, 250, 480).Floating().Wobbles(20, .3f).Wobbles(20, 1.2f),
                            Friend("jun", -60, Pose.Run, 1.2f, -400).FacingRight(), Friend("dad", -640, Pose.Run, 1.05f, -400).FacingRight().Feels(Feeling.Surprised))),
                ]),
        ];
        var words = crossing.SelectMany(c => c.Words).ToArray();
        // The cells of each word, from first letter to last. The boxes are these cells without
        // repeats: the first sheet's 8 + 6 + 3 letters make 15 boxes, because TICKET and KEY each
        // cross SUITCASE once.
        Vector2[][] ways = [.. crossing.SelectMany(c => c.Words.Select(w => WayOf(c.Grid, w.Word.ToUpperInvariant())))];
        (int Sheet, Vector2 At)[] boxes = [.. ways.SelectMany((way, i) => way.Select(at => (i / C8_L09_V7.OnASheet, at))).Distinct()];
        // One card for each different letter of a sheet, in alphabetical order, however many boxes
        // need it. The first sheet has nine.
        char[][] letters = [.. crossing.Select(c => c.Words.SelectMany(w => w.Word.ToUpperInvariant()).Distinct().Order().ToArray())];
        const string first = "Tap something, and bring the letters of its word.";
        const float box = 165, row = -136;
        // An answer is the letter, the box's name and the numbers of the words that pass through
        // it: where SUITCASE and TICKET cross, it's "C,box 1 4 2,1,2". A highlight lays its word
        // out level, even one that runs down the grid.
        var part = new C8_L09_V7
        {
            contentList = [.. words.Select(w => w.Clue)],
            clipList = Spoken(words.Select(w => w.Clue)),
            replies = [.. words.Select(w => w.Reply)],
            replyClips = Spoken(words.Select(w => w.Reply)),
            // The word's boxes lie where these shine.
            highlightTrans = [.. ways.Select((way, i) => Later(Group("way", 0, 0, 0, 0, way.Zip(SideBySide(way.Length, box + 14), (at, x) => Flat(NameOf((i / C8_L09_V7.OnASheet, at)), x, row, box + 14, box + 14, Color.Yellow, 26)))))],
            problems =
            [
                .. boxes.Select((b, i) => new Question
                {
                    _questionText = i == 0 ? first : null,
                    _questionAudio = i == 0 ? Spoken(first) : null,
                    _answer = string.Join(',',
                    [
                        $"{LetterAt(b)}",
                        NameOf(b),
                        .. ways.Index().Where(w => w.Index / C8_L09_V7.OnASheet == b.Sheet && w.Item.Contains(b.At)).Select(w => $"{w.Index + 1}"),
                    ]),
                }),
            ],
            dragItems = [.. letters.SelectMany(sheet => sheet).Select(c => new Card { _identifier = $"{c}" })],
            dragItemList = [.. letters.SelectMany(sheet => sheet).Select(c => DragCard($"{c}", box, 140))],
        };
        // Single letters are larger than words on cards of this size.
        foreach (var letter in part.dragItemList.Select(card => card["face"]["text"])) letter.Fill(-14).Get<Label>()!.FontSize = 100;
        // This must come before the sheets, which read part.slotItemList and match it to boxes by
        // index. The groups start at x = 0, since a box lies elsewhere for each word that crosses
        // it.
        PlacesFor(part, [.. boxes.Select(b => Later(Group(NameOf(b), 0, row, box, box,
            new Shape { Color = "#3B4A86", Bottom = "#2C3566", Radius = 22, Border = 5, BorderColor = "#FFF3D6" },
            Group("face", 0, 0, 0, 0),
            Group("name", 0, 0, 0, 0),
            // Who can't spell yet finds the same letter.
            Text($"{LetterAt(b)}", 100, 0, 0, box, color: "#8C9CE0", weight: 800),
            Later("right", Flat("light", 0, 0, box - 12, box - 12, "#FFE27A", 18).With(Text($"{LetterAt(b)}", 112, 0, 0, box, weight: 800))))))]);
        // Cuts the flat lists into sheets: ways by a fixed number, boxes by their sheet, cards by
        // how many came before. The third sheet skips 9 + 12 = 21 cards and takes 13.
        part.sheets = [.. crossing.Select((c, sheet) => Later(Group($"sheet {sheet + 1}", 0, 0, 0, 0,
            Group("seen", 0, 0, World.Width, World.Height, [c.Before, .. c.Words.Select(w => Later(w.Seen))]),
            Group("table", 0, 0, 0, 0,
                sheet == 1 ? AsOne(Box(0, -300, 2000, 560, 0, "#C3CAD6", "#8C97AB"), Box(0, -34, 2000, 30, 0, "#FFC93C", "#E8A21E")) : AsOne(Box(0, -300, 2000, 560, 0, "#E9BC8C", "#B5835A"), Box(0, -34, 2000, 30, 0, "#FFE6C2", "#F0C890")),
                Group("ways", 0, 0, 0, 0, part.highlightTrans.Skip(sheet * C8_L09_V7.OnASheet).Take(C8_L09_V7.OnASheet)),
                Group("boxes", 0, 0, 0, 0, part.slotItemList.Where((_, i) => boxes[i].Sheet == sheet)),
                Group("letters", 0, 0, 0, 0, part.dragItemList.Skip(letters.Take(sheet).Sum(l => l.Length)).Take(letters[sheet].Length).Select(card => Later(Home(card, 0, -297))))))))];
        // The buttons share one panel, and the remainder brings each sheet's first one back to x =
        // -170.
        return On(Place.Station, Scene(part,
        [
            .. part.sheets,
            Group("ButtonPanel", 0, 0, 0, 0, words.Select((w, i) => Group($"{i + 1}", -170 + i % C8_L09_V7.OnASheet * 420, 165, 380, 380,
                new Shape { Color = Color.Clear },
                Later("select", Oval(0, 0, 380, 380, "#FFF3B0D0", "#FFE27A90")),
                // What is low stands on the table, too.
                Pic(w.Picture, 0, w.Word is "ticket" or "postcard" ? -70 : 0, 350).Floating()).Calls(part.OnButtonClick))),
        ]));

        // Y picks the row and X the letter in it. The cells come from WayOf, so they never hold a
        // dot.
        char LetterAt((int Sheet, Vector2 At) box) => crossing[box.Sheet].Grid[(int)box.At.Y][(int)box.At.X];
        // The sheet counts from 1, column and row from 0. Commas part the answer, so none may get
        // in here.
        static string NameOf((int Sheet, Vector2 At) box) => $"box {box.Sheet + 1} {box.At.X} {box.At.Y}";

        static Vector2[] WayOf(string[] grid, string word)
        {
            // i serves for rows and columns alike, up to the first line's width, so a grid must
            // not have more rows than columns. Past the last row the lookup gives null, which
            // fails the test for >= 0 just as -1 does.
            for (var i = 0; i < grid[0].Length; i++)
            {
                if (grid.ElementAtOrDefault(i)?.IndexOf(word, StringComparison.Ordinal) is >= 0 and var x) return [.. word.Select((_, k) => new Vector2(x + k, i))];
                // Reads the column from top to bottom: column 6 of the second grid gives ".TRAIN",
                // found at 1, so the cells run from (6, 1) to (6, 5). A line shorter than the
                // first would throw.
                if (string.Concat(grid.Select(row => row[i])).IndexOf(word, StringComparison.Ordinal) is >= 0 and var y) return [.. word.Select((_, k) => new Vector2(i, y + k))];
            }
            // ways is filled at once, so a word missing from its grid stops the building here.
            throw new SceneException($"the crossword has no \"{word}\"");
        }
    }
}
