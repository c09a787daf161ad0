/*
 * Makes a crossword part and its scene from three letter grids and the pages drawn for their
 * words. V7 puts the words into one list, and WayOf finds the boxes of each in its grid; letters,
 * answers, lights, places and cards all come from these. Two things hold it together: a word's
 * index in the list, which gives its sheet, button and number, and a box's name, such as "box 1 7
 * 2" for sheet, column and row. The part gets its cards, lights and places before the sheets take
 * them in.
 */
namespace Kestova.Camps;

// On the way home somebody needs three things at a time. The child taps one and comes to where it is missed: its letters stand on the thing itself.
// Words that cross share theirs. Then what is written happens.
public sealed partial class C8_L09
{
    /// <summary>A word, what shows it, what is said of it, where its letters lie and how far apart, where it is missed, and what comes of it.</summary>
    sealed record Missed(string Word, Sprite Picture, string Clue, float X, float Y, float Step, Node There, string Reply, Node Then);

    /// <summary>Words that cross, and who needs them.</summary>
    sealed record Crossing(string[] Grid, Node Before, params Missed[] Words);

    /// <summary>
    /// A crossing needs exactly OnASheet words, three, because a word's sheet is its index divided
    /// by that. The grids have 15, 16 and 17 boxes, together the part's totalSlotCount of 48. With
    /// fewer boxes than that count Lacks reports it; with more, the part would end early.
    /// </summary>
    public Node V7()
    {
        const string tie = "tie";
        // Whoever stands behind a thing that is as wide as the stage.
        static Node Behind(string who, float x, Pose pose, float size = 1, float y = -210, Sprite? cap = null) => Friend(who, x, pose, size, y, wears: cap).Meant();

        // The rows of a grid are equally long, and a dot is no box. X, Y and Step belong to the
        // There page: they give the middle of the letters and the distance between them. Suitcase
        // runs from -626.5 to 626.5 on a case 1560 wide, and train has 285 because its five wagons
        // stand 285 apart around the same x of 160.
        Crossing[] crossings =
        [
            new(["....T...", "....I..K", "SUITCASE", "....K..Y", "....E...", "....T..."],
                Page(Place.Bedroom, Friend("dad", -640, Pose.Shrug, 1.15f)),
                new("suitcase", "🧳", "Suitcase. Your clothes travel in it.", 0, -100, 179,
                    Page(Place.Bedroom, Behind("dad", -470, Pose.Head).Feels(Feeling.Worried), Behind("jun", 590, Pose.Cheer, 1.15f),
                        Stroke("M -90 -40 V -130 H 150 V -40", 34, "#24406B"), Pic("👖", -230, 165, 250), Pic("👕", 320, 150, 260),
                        Box(0, -95, 1560, 310, 70, "#4C8DF0", "#2C62BE"), Box(0, 30, 1560, 20, 0, "#FFFFFF", "#DCE6F5")),
                    "Dad! That's the hotel's cat!",
                    Page(Place.Bedroom, Friend("dad", -600, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                        Box(200, 70, 900, 460, 60, "#2C62BE", "#24509E"), Box(200, 70, 800, 370, 40, "#BFD8FF", "#8FB4EE"),
                        Friend("🐈", 200, Pose.Cheer, 1.7f, -380).Meant(), Pic("👕", -90, -110, 240), Pic("🧦", 500, -100, 240),
                        Box(200, -280, 960, 220, 60, "#4C8DF0", "#2C62BE"))),
                new("ticket", "🎫", "Ticket. You can't get on without it!", 0, -100, 179,
                    Page(Place.Station,
                    [
                        Behind("zarir", -330, Pose.Refuse, 1.05f, cap: "peaked-cap"), Behind("jun", 330, Pose.Mouth, 1.2f).Feels(Feeling.Hungry),
                        Box(0, -95, 1420, 290, 30, "#FFD34D", "#F2A93B"), .. new[] { -1, 1 }.SelectMany(side => SideBySide(6, 46).Select(y => Oval(side * 600, -95 + y, 20, 20, "#C77F1E"))),
                    ]),
                    "No, Jun! It isn't a sandwich!",
                    Page(Place.Station, Friend("jun", 60, Pose.Eat, 1.5f, -430, "🎫").Feels(Feeling.Yummy), Friend("dad", -600, Pose.Head, 1.1f).Feels(Feeling.Scared))),
                new("key", "🔑", "Key. It's always in the other pocket.", 430, -105, 179,
                    Hall(430, Friend("dad", -620, Pose.Shrug, 1.3f), Pic("🔑", -545, -190, 150), Friend("zarir", -120, Pose.Beckon, 1.3f, wears: "peaked-cap")),
                    "Thank you! Goodbye, room 909.",
                    Hall(430, Friend("zarir", -90, Pose.Hold, 1.3f, -400, "🔑", "peaked-cap"), Friend("mei", -620, Pose.Wave, 1.15f, -400)))),
            new(["...H....", "...O..T.", "PLATFORM", "...E..A.", "...L..I.", "......N."],
                Page(Place.Station, Friend("mei", -680, Pose.Think, 1.2f)),
                new("platform", PictureOf("platform"), "Platform. We wait here.", 0, -165, 179,
                    // One sees it from the rails.
                    View(Place.Station, 1.4f, 0, 200,
                    [
                        Box(0, -400, 2000, 300, 0, "#8F7A6B", "#6B5A50"), .. SideBySide(9, 230).Select(x => Box(x, -400, 90, 280, 10, "#A9714B", "#7E5033")), Box(0, -290, 2000, 26, 0, "#DCE3EE", "#8C97AB"),
                        Box(0, -165, 2000, 210, 0, "#C3CAD6", "#8C97AB"), Box(0, -58, 2000, 34, 0, "#FFC93C", "#E8A21E"),
                        Friend("dad", -570, Pose.Stand, .78f, -50).Feels(Feeling.Asleep), Friend("mum", -220, Pose.Stand, .78f, -50), Friend("jun", 130, Pose.Point, .88f, -50).FacingRight(), Friend("mei", 450, Pose.Wave, .88f, -50),
                        Flat("post", 750, 120, 24, 340, "#24406B", 4), Pill("sign", 750, 300, 240, 240, "#24406B", Text("9", 200, 0, 0, 230, color: Color.White, weight: 800)),
                    ]),
                    "Platform nine! Run!",
                    Page(Place.Station, Friend("mei", 520, Pose.Run, 1.15f).FacingRight(), Friend("jun", 40, Pose.Run, 1.2f).FacingRight(), Friend("dad", -480, Pose.Run, 1.05f).FacingRight().Feels(Feeling.Tired),
                        Pill("sign", 780, 260, 230, 230, "#24406B", Text("9", 190, 0, 0, 230, color: Color.White, weight: 800)))),
                new("hotel", PictureOf("hotel"), "Hotel. It has a hundred beds.", 230, 330, 179,
                    Page(Place.Street, Mood.Night,
                    [
                        Box(230, 10, 1160, 600, 20, "#F08A78", "#B9574F"), Box(230, 330, 1000, 220, 30, "#3A2F5C", "#28204A"),
                        .. InRows(8, 4, 270, 225, 230, 25).Select(at => AsOne(Box(at.X, at.Y, 210, 180, 16, "#FFF1A8", "#FFCF5A"), Pic("🛏️", at.X, at.Y - 10, 165))),
                        Friend("dad", -640, Pose.Stand, 1.2f).Feels(Feeling.Tired),
                    ]),
                    "Bye-bye, hotel! Dad, that's their pillow!",
                    Page(Place.Street, Mood.Evening, Pic(Hotel, 440, 60, 880), Friend("mei", -80, Pose.Wave, 1.1f, -400).FacingRight(), Friend("dad", -600, Pose.Carry, 1.1f, -400, "pillow").Feels(Feeling.Shy))),
                new("train", "🚆", "Train. It never leaves its rails.", 160, -70, 285,
                    Page(Place.Hills, Mood.Evening,
                    [
                        Box(0, -228, 2000, 22, 0, "#B9C4D8", "#7C89A3"),
                        Pic("🚂", -720, -40, 400).Floating(),
                        .. new[] { "mum", "jun", "🐈", "mei", "🐑" }.Zip(SideBySide(5, 285), (who, x) => AsOne(
                            Friend(who, 160 + x, Pose.Cheer, who switch { "mum" => .85f, "🐈" => 1.35f, _ => .98f }, -190).Meant(),
                            Oval(90 + x, -180, 90, 90, "#4A5570", "#2E3750"), Oval(230 + x, -180, 90, 90, "#4A5570", "#2E3750"),
                            Box(160 + x, -70, 262, 210, 30, "#F0555A", "#C9323D"))),
                    ]),
                    "We're in! But Dad isn't.",
                    Page(Place.Station, Wagon(260, -30, 1300, AtWindow("jun"), AtWindow("mei"), AtWindow("mum", Pose.Mouth, .7f)), Friend("dad", -690, Pose.Run, 1.05f, -400).FacingRight().Feels(Feeling.Scared)))),
            new([".POSTCARD", "....I....", "SOUVENIR."],
                Page(Place.LivingRoom, Friend("grandma", -670, Pose.Think, 1.2f)),
                new("postcard", Card, "Postcard. It has a picture and a stamp.", 0, -165, 179,
                    Page(Place.Garden, Mood.Evening, Behind("grandma", -420, Pose.Cheer, .88f, -100), Behind("👨🏼", 420, Pose.Wave, .7f, -60, "peaked-cap"),
                        Box(0, -60, 1540, 420, 30, "#FFFDF5", "#F3E7CB"),
                        Framed(Page(Place.River, Pic("🎡", -300, 60, 700), Friend("🦆", 350, Pose.Stand, 1.2f)), -60, 30, 560, 190), Stamp("🐫", 600, 30, 190)),
                    "It was in Egypt!",
                    Page(Place.LivingRoom, Pic("🐪", 480, -10, 780), Friend("grandma", -320, Pose.Hold, 1.25f, -400, Card).Feels(Feeling.Surprised))),
                new("souvenir", PictureOf("souvenir"), "Souvenir. It says: I was there!", 0, -90, 179,
                    Page(Place.LivingRoom,
                    [
                        Behind("grandma", -470, Pose.Eyes), Behind("mei", 470, Pose.Hush, 1.2f),
                        .. new[] { -520, 520 }.SelectMany(x => new[] { Oval(x, -205, 130, 130, "#3B4560", "#232B42"), Oval(x, -205, 56, 56, "#F4F6FA", "#B9C4D8") }),
                        Box(0, -60, 1560, 300, 50, "#FF5A5F", "#C9252F"), Box(0, 40, 1560, 30, 0, "#FFF3D6", "#F0D9A0"), Flat("sign", 0, 60, 400, 100, "#24406B", 20).Says("LONDON"), Pic("🎀", 0, 200, 260),
                    ]),
                    "<by=grandma>For me? Oh, thank you!",
                    Page(Place.LivingRoom, Mood.Evening, Friend("grandma", -260, Pose.Hold, 1.25f, -400, Souvenir).Feels(Feeling.Happy), Friend("mei", 380, Pose.Clap, 1.25f, -400), Pic("💛", 90, 330, 200).Comes(.3f))),
                new("tie", tie, "Tie. Dad has it round his neck.", 190, -25, 179,
                    // The wind has it.
                    Page(Place.Hills, Friend("dad", -560, Pose.Head, 1.4f).Feels(Feeling.Surprised),
                        Cut("M -530 -25 L 480 -130 L 690 30 L 480 200 L -530 35 Z", 16, "#F0555A", "#C9323D"),
                        Stroke("M -330 -28 L -270 50", 26, "#FFFFFF"), Stroke("M -180 -42 L -100 78", 30, "#FFFFFF"), Stroke("M 400 -100 L 540 130", 36, "#FFFFFF"), Box(-545, -5, 90, 84, 24, "#F0555A", "#C9323D"),
                        Pic("🍃", 700, 300, 170).Moves(800, 340, .2f, 2), Pic("🍃", 60, 330, 130).Moves(220, 380, .2f, 2)),
                    "No, Jun! It isn't a kite!",
                    Page(Place.Hills, Stroke("M 60 60 Q 260 60 420 -160", 10, "#FFFFFF"), Pic(tie, 470, 250, 480).Wobbles(20, .3f).Wobbles(20, 1.2f),
                        Friend("jun", -60, Pose.Run, 1.2f, -400).FacingRight(), Friend("dad", -640, Pose.Run, 1.05f, -400).FacingRight().Feels(Feeling.Surprised)))),
        ];
        // This order counts everywhere below. Hotel has index 4, so it is on the second sheet (4 /
        // 3 is 1) and is called "5" on its button and in the answers.
        Missed[] words = [.. crossings.SelectMany(c => c.Words)];
        // The boxes of each word, the letter in each box, and the letters of each sheet.
        string[][] ways = [.. words.Select((w, i) => WayOf(i / C8_L09_V7.OnASheet, w.Word.ToUpperInvariant()))];
        var letterIn = new Dictionary<string, string>();
        // A box where words cross is written twice with the same letter, since both words come
        // from one grid: "box 1 4 2" gets C from suitcase and again from ticket.
        for (var i = 0; i < words.Length; i++)
            for (var k = 0; k < ways[i].Length; k++) letterIn[ways[i][k]] = words[i].Word[k..(k + 1)].ToUpperInvariant();
        // The words have 54 letters, but six boxes are shared, so 48 are left. The array gives
        // problems and places the same order.
        string[] boxes = [.. letterIn.Keys];
        // A letter has one card on a sheet however often it is needed, for cards go back and are
        // used again. The sheets have 9, 12 and 13 cards, sorted by letter and not as the words
        // spell them.
        string[][] letters = [.. crossings.Select((_, sheet) => boxes.Where(b => IsOn(sheet, b)).Select(b => letterIn[b]).Distinct().Order(StringComparer.Ordinal).ToArray())];
        const string first = "We're going home. Tap what we need!";
        // Lights are 10 larger than the places, 175, and so still fit the usual step of 179. A
        // light has its box's name, and the part moves the place of that name onto it when a word
        // is chosen. That is how one place serves both words at a crossing.
        const float box = 165;
        var part = new C8_L09_V7
        {
            contentList = [.. words.Select(w => w.Clue)],
            clipList = Spoken(words.Select(w => w.Clue)),
            replies = [.. words.Select(w => w.Reply)],
            replyClips = Spoken(words.Select(w => w.Reply)),
            // The word's boxes lie where these shine.
            highlightTrans = [.. words.Select((w, i) => Later(Group("way", 0, 0, 0, 0, ways[i].Select((b, k) => Flat(b, w.X + (k - (w.Word.Length - 1) / 2f) * w.Step, w.Y, box + 10, box + 10, Color.Yellow, 26)))))],
            problems =
            [
                .. boxes.Select((b, i) => new Question
                {
                    _questionText = i == 0 ? first : null,
                    _questionAudio = i == 0 ? Spoken(first) : null,
                    _answer = string.Join(',', [letterIn[b], b, .. Enumerable.Range(0, words.Length).Where(w => ways[w].Contains(b)).Select(w => $"{w + 1}")]),
                }),
            ],
            dragItems = [.. letters.SelectMany(sheet => sheet).Select(letter => new Card { _identifier = letter })],
            dragItemList = [.. letters.SelectMany(sheet => sheet).Select(letter => DragCard(letter, box, 140))],
        };
        // Single letters are larger than words on cards of this size.
        foreach (var letter in part.dragItemList.Select(card => card["face"]["text"])) letter.Fill(-14).Get<Label>()!.FontSize = 100;
        // The sheets below read slotItemList, so this call comes before them. A box that begins a
        // word shows "?" whatever else it is: the T of tie is also the fourth letter of postcard.
        // Other boxes count from 0 in the first word that has them, and odd ones show their
        // letter, even ones nothing: suitcase shows ?, U, T, A and E. "right" has to start
        // inactive, because Wants accepts a card only while it is.
        PlacesFor(part, [.. boxes.Select(b => Later(Group(b, 0, 0, box, box,
            new Shape { Color = "#E4F6FF", Bottom = "#A9DDFA", Radius = 22, Border = 5, BorderColor = "#FFFFFF" },
            Group("face", 0, 0, 0, 0),
            // Every second letter shows faintly; the others are only heard.
            Array.Exists(ways, way => way[0] == b) ? Text("?", 100, 0, 0, box, color: "#F0555A", weight: 800)
                : Array.IndexOf(ways.First(way => way.Contains(b)), b) % 2 == 0 ? AsOne() : Text(letterIn[b], 100, 0, 0, box, color: "#6FAFD6", weight: 800),
            Later("right", Flat("light", 0, 0, box - 12, box - 12, "#FFE27A", 18).With(Text(letterIn[b], 112, 0, 0, box, weight: 800))))))]);
        // The part counts on the order in "seen": Before is child 0, and word n of the sheet has
        // There at 1 + 2n and Then at 2 + 2n, so key, with n 2, has 5 and 6. The cards are one
        // long list, from which a sheet skips those of earlier sheets: the third skips 9 + 12 and
        // takes 13. Their x of 0 is only a start, for the part spreads the needed ones when a word
        // is chosen; the y of -340 stays.
        part.sheets = [.. crossings.Select((c, sheet) => Later(Group($"sheet {sheet + 1}", 0, 0, 0, 0,
            Group("seen", 0, 0, World.Width, World.Height, [c.Before, .. c.Words.SelectMany(w => new[] { Later(w.There), Later(w.Then) })]),
            Later(Group("table", 0, 0, 0, 0,
                Group("ways", 0, 0, 0, 0, part.highlightTrans.Skip(sheet * C8_L09_V7.OnASheet).Take(C8_L09_V7.OnASheet)),
                Group("boxes", 0, 0, 0, 0, part.slotItemList.Where(place => IsOn(sheet, place.Name))),
                Group("letters", 0, 0, 0, 0, part.dragItemList.Skip(letters.Take(sheet).Sum(l => l.Length)).Take(letters[sheet].Length).Select(card => Later(Home(card, 0, -340)))))))))];
        // The panel has the buttons of all sheets in the order of the words, because LayWords
        // tells the sheet from a button's index. Each sheet's three stand at -230, 220 and 670, so
        // those of other sheets lie at the same points and must be inactive. LayWords also shows
        // the plate once a word is chosen.
        return On(Place.Station, Scene(part,
        [
            .. part.sheets,
            Group("ButtonPanel", 0, 0, 0, 0, words.Select((w, i) => Group($"{i + 1}", -230 + i % C8_L09_V7.OnASheet * 450, -170, 430, 430,
                new Shape { Color = Color.Clear },
                Later("plate", Pill("plate", 0, 0, 480, 480, Color.White)),
                Pic(w.Picture, 0, 0, 430)).Calls(part.OnButtonClick))),
        ]));

        // The space after the number matters: without it, sheet 1 would also claim a "box 10".
        static bool IsOn(int sheet, string box) => box.StartsWith($"box {sheet + 1} ", StringComparison.Ordinal);

        // Names the boxes in the order of the word's letters. A name must have no comma, because
        // the part splits its answers there.
        string[] WayOf(int sheet, string word)
        {
            var grid = crossings[sheet].Grid;
            // Here i is both a row and a column and runs to the grid's width, so a grid with more
            // rows than columns would have its lowest rows left unread.
            for (var i = 0; i < grid[0].Length; i++)
            {
                // Below the last row there is null, which fails the test and doesn't throw.
                // SUITCASE is found at i 2 and x 0: "box 1 0 2" to "box 1 7 2".
                if (grid.ElementAtOrDefault(i)?.IndexOf(word, StringComparison.Ordinal) is >= 0 and var x) return [.. word.Select((_, k) => $"box {sheet + 1} {x + k} {i}")];
                // The column is read downwards as one string. KEY is found at i 7 and y 1, so its
                // second box is "box 1 7 2", the last of SUITCASE: there they cross.
                if (string.Concat(grid.Select(row => row[i])).IndexOf(word, StringComparison.Ordinal) is >= 0 and var y) return [.. word.Select((_, k) => $"box {sheet + 1} {i} {y + k}")];
            }
            // A word that isn't in its grid stops everything here, before a part with missing
            // boxes is made.
            throw new SceneException($"the crossword has no \"{word}\"");
        }
    }
}
