using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Three words cross on each of three cards: the hotel, the station, home. Whoever is there gets what is written.
public sealed partial class C8_L09
{
    public Node V7()
    {
        const string tie = "tie";
        static Node There(string who, Pose pose, Sprite? holds = null) => Friend(who, -385, pose, 1.02f, holds: holds);

        (string[] Grid, Node Before, (string Word, Sprite Picture, string Clue, string Reply, Node Seen)[] Words)[] crossing =
        [
            (["....T...", "....I..K", "SUITCASE", "....K..Y", "....E...", "....T..."],
                Page(Place.Bedroom, There("dad", Pose.Shrug)),
                [
                    ("suitcase", "🧳", "Suitcase. Your clothes travel in it.", "It's full of wet socks.", Page(Place.Bedroom, There("dad", Pose.Stand).Feels(Feeling.Tired), Pic("🧳", -210, -235, 240))),
                    ("ticket", "🎫", "Ticket. No seat without it!", "Jun holds it very well.", Page(Place.Bedroom, There("jun", Pose.Hold, "🎫").Feels(Feeling.Proud))),
                    ("key", "🔑", "Key. It's always in the other pocket.", "Thank you! Good-bye, room 909.", Page(Place.Bedroom, Friend("zarir", -370, Pose.Hold, 1.1f, holds: "🔑", wears: "peaked-cap"))),
                ]),
            (["...H....", "...O..T.", "PLATFORM", "...E..A.", "...L..I.", "......N."],
                Page(Place.Station, There("mei", Pose.Think)),
                [
                    ("platform", PictureOf("platform"), "Platform. We wait here.", "Platform nine! Run!", Page(Place.Station, There("jun", Pose.Run).FacingRight())),
                    ("hotel", PictureOf("hotel"), "Hotel. It has a hundred beds.", "Bye-bye, hotel!", Page(Place.Street, Pic("🏨", -470, 20, 720), Friend("mei", -270, Pose.Wave, .85f))),
                    ("train", "🚆", "Train. It never leaves its rails.", "We're in!", Page(Place.Station, Wagon(-370, -60, 620, AtWindow("jun"), AtWindow("mei")))),
                ]),
            ([".POSTCARD", "....I....", "SOUVENIR."],
                Page(Place.LivingRoom, There("grandma", Pose.Think)),
                [
                    ("postcard", Card, "Postcard. It has a picture and a stamp.", "It was in Egypt!", Page(Place.LivingRoom, There("grandma", Pose.Hold, Card).Feels(Feeling.Happy))),
                    ("souvenir", PictureOf("souvenir"), "Souvenir. It says: I was there!", "For me? Oh, thank you!", Page(Place.LivingRoom, There("grandma", Pose.Hold, Souvenir).Feels(Feeling.Surprised))),
                    ("tie", tie, "Tie. Dad has it round his neck.", "No, Jun! It isn't a kite!", Page(Place.LivingRoom, There("jun", Pose.Run).FacingRight(), Pic(tie, -560, 250, 230).Wobbles(20, .3f).Wobbles(20, 1.2f))),
                ]),
        ];
        var words = crossing.SelectMany(c => c.Words).ToArray();
        Vector2[][] ways = [.. crossing.SelectMany(c => c.Words.Select(w => WayOf(c.Grid, w.Word.ToUpperInvariant())))];
        (int Sheet, Vector2 At)[] boxes = [.. ways.SelectMany((way, i) => way.Select(at => (i / C8_L09_V7.OnASheet, at))).Distinct()];
        char[][] letters = [.. crossing.Select(c => c.Words.SelectMany(w => w.Word.ToUpperInvariant()).Distinct().Order().ToArray())];
        const string first = "Tap a picture, and bring the letters of its word.";
        const float box = 110;
        var part = new C8_L09_V7
        {
            contentList = [.. words.Select(w => w.Clue)],
            clipList = Spoken(words.Select(w => w.Clue)),
            replies = [.. words.Select(w => w.Reply)],
            replyClips = Spoken(words.Select(w => w.Reply)),
            // The chosen word shines, and what it means is the card's stamp.
            highlightTrans =
            [
                .. ways.Select((way, i) => Later(Group("way", 0, 0, 0, 0,
                [
                    .. way.Select(at => PlaceOf(i / C8_L09_V7.OnASheet, at)).Select(at => Flat("light", at.X, at.Y, box + 12, box + 12, Color.Yellow, 22)),
                    Stamp(words[i].Picture, 130, 385, 190),
                ]))),
            ],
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
            dragItemList = [.. letters.SelectMany(sheet => sheet).Select(c => DragCard($"{c}", 124, 96))],
        };
        // Single letters are larger than words on cards of this size.
        foreach (var letter in part.dragItemList.Select(card => card["face"]["text"])) letter.Fill(-14).Get<Label>()!.FontSize = 82;
        PlacesFor(part, [.. boxes.Select(b => Group(NameOf(b), PlaceOf(b.Sheet, b.At).X, PlaceOf(b.Sheet, b.At).Y, box, box,
            new Shape { Color = "#3B4A86", Bottom = "#2C3566", Radius = 18, Border = 5, BorderColor = "#FFF3D6" },
            Group("face", 0, 0, 0, 0),
            Group("name", 0, 0, 0, 0),
            // A long word can be traced, a short one is spelled.
            IsLong(b) ? Text($"{LetterAt(b)}", 72, 0, 0, box, color: "#8C9CE0", weight: 800) : null,
            Later("right", Flat("light", 0, 0, box - 12, box - 12, "#FFE27A", 14).With(Text($"{LetterAt(b)}", 84, 0, 0, box, weight: 800)))))]);
        part.sheets = [.. crossing.Select((c, sheet) => Later(Group($"sheet {sheet + 1}", 0, 0, 0, 0,
            Group("seen", 0, 0, World.Width, World.Height, [c.Before, .. c.Words.Select(w => Later(w.Seen))]),
            Box(435, 80, 1030, 900, 40, "#FFFDF5", "#F3E7CB"),
            Group("ways", 0, 0, 0, 0, part.highlightTrans.Skip(sheet * C8_L09_V7.OnASheet).Take(C8_L09_V7.OnASheet)),
            Group("boxes", 0, 0, 0, 0, part.slotItemList.Where((_, i) => boxes[i].Sheet == sheet)),
            Group("letters", 435, -272, 0, 0, part.dragItemList.Skip(letters.Take(sheet).Sum(l => l.Length)).Take(letters[sheet].Length)
                .Zip(InRows(letters[sheet].Length, 7, 138, 98), (card, at) => Home(card, at.X, at.Y))))))];
        return On(Place.Station, Scene(part,
        [
            .. part.sheets,
            Group("ButtonPanel", -810, 50, 0, 0, words.Select((w, i) => Panel($"{i + 1}", 0, 240 - i % C8_L09_V7.OnASheet * 240, 224, 224, Color.White,
                Pic(w.Picture, 0, 0, 170),
                // Who has chosen a word sees how it begins.
                Later("select", Group("", 0, 0, 244, 244,
                    new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false },
                    Pill("word", 80, -80, 84, 76, Color.Yellow, Text($"{w.Word[0]}…", 54, 0, 0, 84, weight: 800))))).Calls(part.OnButtonClick))),
        ]));

        char LetterAt((int Sheet, Vector2 At) box) => crossing[box.Sheet].Grid[(int)box.At.Y][(int)box.At.X];
        bool IsLong((int Sheet, Vector2 At) box) => ways.Index().Any(w => w.Item.Length == 8 && w.Index / C8_L09_V7.OnASheet == box.Sheet && w.Item.Contains(box.At));
        static string NameOf((int Sheet, Vector2 At) box) => $"box {box.Sheet + 1} {box.At.X} {box.At.Y}";

        Vector2 PlaceOf(int sheet, Vector2 at)
        {
            var grid = crossing[sheet].Grid;
            return new(435 + (at.X - (grid[0].Length - 1) / 2f) * box, (grid.Length > 3 ? 160 : 60) - (at.Y - (grid.Length - 1) / 2f) * box);
        }

        static Vector2[] WayOf(string[] grid, string word)
        {
            for (var i = 0; i < grid[0].Length; i++)
            {
                if (grid.ElementAtOrDefault(i)?.IndexOf(word, StringComparison.Ordinal) is >= 0 and var x) return [.. word.Select((_, k) => new Vector2(x + k, i))];
                if (string.Concat(grid.Select(row => row[i])).IndexOf(word, StringComparison.Ordinal) is >= 0 and var y) return [.. word.Select((_, k) => new Vector2(i, y + k))];
            }
            throw new SceneException($"the crossword has no \"{word}\"");
        }
    }
}
