/*
 * Builds a card game in two stages, after a few told examples. In the first stage twelve pictures
 * are asked for, four on each of three pages; in the second, six words are asked for on one page.
 * V3 makes all the nodes through Turning and hands them to a C6_L12_V3 part, together with cards
 * and problems. Identifiers hold it together: a word's has a question mark at its end, so "near"
 * is the picture and "near?" the word.
 */
using static Kestova.Camps.Houses;
using static Kestova.Camps.Ways;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Four things stand on each page, and get their words; then words become things again.
public sealed partial class C6_L12
{
    public Node V3()
    {
        (string Name, Sprite Picture, string Asked)[] cards =
        [
            ("bank", Bank, "A hundred coins, and all of them sleep."), ("post office", PostOffice, "My letter begins its trip here."),
            ("cinema", Cinema, "It's dark, and a lion sings."), ("hospital", Hospital, "The doctor says, \"Open your mouth!\""),
            ("station", "station", "Ding-dong, the train is here!"), ("bus stop", "🚏", "The number five isn't here yet. We wait."),
            ("crossing", "crossing", "White stripes, and all the cars wait."), ("opposite", Opposite, "You live in this house, I live in that house, and we wave."),
            ("near", Ways.Near, "The tree scratches the window. So close!"), ("far", Far, "I can only see a tiny dot."),
            ("lost", Lost, "My map is upside down. Where am I?"), ("left", "⬅️", "Your heart is on this side."),
        ];
        // Holds indexes into cards in the order of asking, four to a page: crossing, bank, station
        // and near make the first. Each index must occur once, since a missing one gives -1 from
        // IndexOf below and then an invalid place.
        int[] order = [6, 0, 4, 8, 9, 7, 10, 2, 11, 3, 1, 5];
        // What is asked for first doesn't stand first.
        float[] places = [230, -690, 690, -230];
        Backdrop[] where = [new(Place.Street), new(Place.Mountains), new(Place.Hills, Mood.Evening)];
        (string Name, string Asked)[] words =
        [
            ("near", "Your nose is very … to your mouth."), ("lost", "Who needs a friend and a new map?"), ("opposite", "Where is my neighbour's window?"),
            ("crossing", "Wait, look, walk!"), ("left", "Not right, but …"), ("far", "The moon is very …"),
        ];
        // Indexes into words, so that they are asked in another order than they stand: lost first,
        // then crossing, far, near, opposite and left.
        int[] askedWords = [1, 3, 5, 0, 2, 4];
        // Every word of the second stage must also be the name of a card, or First throws.
        Sprite PictureOf(string name) => cards.First(c => c.Name == name).Picture;
        // The array keeps the order of cards, while the place comes from the position in order.
        // Crossing is asked first and gets x 230, the third place from the left.
        Node[] pictures = [.. cards.Select((card, i) => Turning(card.Name, new(places[Array.IndexOf(order, i) % 4], -40), 440, 520, isWord: false))];
        // Words of a second stage have names of their own, since both stages have the same ones.
        Node[] written = [.. InRows(6, 3, 600, 380, 0, 60).Select((at, i) => Turning(words[i].Name, at, 540, 330, isWord: true))];
        // cards and cardTransList run side by side, the twelve pictures and then the six words, so
        // both must grow together. The 4 in Questions, Skip, Take and the modulo above is one
        // number, the size of a page.
        var part = new C6_L12_V3
        {
            tutor = ["Look! Here is a bank.", "Tap it, and it turns into its word!", "Grandma's house is far away. Now it says \"far\".", "And this mouse? She is lost."],
            tutorTrans = Later(Group("examples", 0, 0, 0, 0,
                new TurnsWithMarks(),
                Example("bank", View(new(Place.Street), 1.4f, 0, 40, House(Bank, -330, 820, -400), Coins())),
                Example("far", View(new(Place.Mountains), 1.2f, 0, 20, Friend("mei", -560, Pose.UseATelescope, 1.25f, -440).FacingRight(), Near("cottage", 60, 130, 100))),
                Example("lost", View(new(Place.Forest), 1.3f, 0, 40, Mouse(-330, Pose.Hold, 1.6f, -470, "map upside down").Feels(Feeling.Worried))))),
            firstquiz = Later(Group("pictures", 0, 0, 0, 0,
                [new TurnsSlowly { Questions = 4 }, .. where.Select((place, page) => Later(View(place, 1.2f, page * 200 - 200, 40, order.Skip(page * 4).Take(4).Select(i => pictures[i]))))])),
            secondquiz = Later(Group("words", 0, 0, 0, 0, [Landscape(new(Place.Hills), 1.4f, 0, 160), .. written])),
            cards =
            [
                .. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture }),
                .. words.Select(w => new Card { _identifier = $"{w.Name}?" }),
            ],
            cardTransList = [.. pictures, .. written],
            problems = [.. order.Select(i => Ask(cards[i].Asked, cards[i].Name)), .. askedWords.Select(i => Ask(words[i].Asked, $"{words[i].Name}?"))],
        };
        part.tutorAudio = Spoken(part.tutor);
        return On(Place.Classroom, Scene(part, part.tutorTrans, part.firstquiz, part.secondquiz));

        // Rows of 5, 4, 3 and 2 coins make a heap of 14. Each row is 76 higher than the last, less
        // than a coin's 122, so they overlap.
        static Node Coins() => AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(5 - row, 122) select Pic("🪙", 380 + x, -310 + row * 76, 122).Floating());

        static Node Example(string word, Node page) => page.With(Later("right", Group("", 0, 0, 0, 0, Panel("word", 520, 100, 560, 260, Color.Yellow, new Springy(), Text(word, 150, 0, 0, 520, weight: 800)))));

        // What is found gets a sign with its word; of a sign only the word is there at first.
        Node Turning(string name, Vector2 at, float width, float height, bool isWord)
        {
            var letters = isWord ? 100 : 74;
            // On a word card the sign fills the whole card. On a picture card it is a strip 120
            // high around -220, which reaches 20 below the card's lower edge at -260.
            var word = Named("letter", Panel("", 0, isWord ? 0 : -220, width, isWord ? height : 120, Color.Yellow, new Springy(), Text(name, letters, 0, 0, width - 20, weight: 800)));
            if (!isWord) word.Hide();
            // Both kinds have "right", "face" and "letter", though a word's face is empty; only a
            // word has "normal", the picture it turns into.
            return Group(isWord ? $"{name}?" : name, at.X, at.Y, width, height,
                new Shape { Color = Color.Clear }, Later("right", Group("", 0, 0, width, height, new Sparkling())),
                Group("face", 0, 0, 0, 0, isWord ? null : Pic(PictureOf(name), 0, 30, width - 20).Floating()),
                word, isWord ? Later("normal", Pic(PictureOf(name), 0, 0, height, new Springy())) : null, WrongSign(160));
        }
    }
}
