/*
 * Builds an exercise in two stages about words for places and ways. First pictures are chosen and
 * get their words, then six of the words are chosen and get their pictures. Turning makes the
 * pieces for both stages, V3 joins them to cards, questions and backdrops, and WhereItLeads gives
 * one closing page for each question. These lists are linked by position: order and askedWords fix
 * the sequence of the questions, and the pairs of wrong choices, the backdrops and the pages have
 * to follow it.
 */
using static Kestova.Camps.Houses;
using static Kestova.Camps.Ways;

namespace Kestova.Camps;

// Wherever a word takes Mouse, Snail is there before her.
public sealed partial class C6_L12
{
    public Node V3()
    {
        (string Name, Sprite Picture, string Asked)[] cards =
        [
            ("bank", Bank, "A hundred coins, and all of them are asleep."), ("post office", PostOffice, "<by=mouse>My letter starts its journey here."),
            ("cinema", Cinema, "It's dark, and a lion is singing."), ("hospital", Hospital, "The doctor says, \"Open your mouth!\""),
            ("station", "station", "Ding-dong, the train is here!"), ("bus stop", "🚏", "The number five isn't here yet. We're waiting."),
            ("crossing", Crossing, "White stripes, and all the cars are waiting."), ("opposite", Opposite, "You live in this house, I live in that house, and we wave."),
            ("near", Ways.Near, "The tree is scratching the window. So close!"), ("far", Far, "<by=mouse>I can only see a tiny dot."),
            ("lost", Lost, "<by=mouse>My map is upside down. Where am I?"), ("left", "⬅️", "Your heart is on this side."),
            // Nobody asks for this side.
            ("right", "➡️", ""),
        ];
        // The sequence of questions, as indexes into cards: 6 is the crossing, 0 the bank, 4 the
        // station. Each index from 0 to 11 comes once. The 12, right, has no sentence and is left
        // out, but it is a wrong choice in "12,1", beside the ninth question, whose answer is 11,
        // left.
        int[] order = [6, 0, 4, 8, 9, 7, 10, 2, 11, 3, 1, 5];
        // Three backdrops are enough for twelve picture questions, since the group below changes
        // them with Each = 4. If order grows, this list or Each has to grow too.
        Backdrop[] where = [new(Place.Street), new(Place.Mountains), new(Place.Hills, Mood.Evening)];
        (string Name, string Asked)[] words =
        [
            ("near", "Your nose is very … to your mouth."), ("lost", "Who needs a friend and a new map?"), ("opposite", "Where is my neighbour's window?"),
            ("crossing", "Wait, look, walk!"), ("left", "Not right, but …"), ("far", "The moon is very …"),
        ];
        // These count in words, not in cards: 1 is lost, 3 is crossing, 5 is far. The pairs in
        // besideWords count in words as well, one pair for each entry here.
        int[] askedWords = [1, 3, 5, 0, 2, 4];
        // What hasn't been found yet: who wears a word already is no choice.
        string[] beside = ["0,10", "1,3", "5,2", "9,10", "10,11", "3,1", "11,2", "1,3", "12,1", "1,5", "5,11", "10,6"], besideWords = ["3,4", "5,2", "0,4", "2,4", "4,1", "5,3"];
        // First throws if no card has the name, so a word of the second stage must also be in
        // cards, where its picture comes from.
        Sprite PictureOf(string name) => cards.First(c => c.Name == name).Picture;
        // Three columns at -610, 0 and 610; index 3 starts again on the left, as 3 % 3 is 0.
        static float Place3(int i) => (i % 3 - 1) * 610;
        Node[] pictures = [.. cards.Select((card, i) => Turning(card.Name, new(Place3(i), 20), 560, 640, isWord: false))];
        // Words of a second stage have names of their own, since both stages have the same ones.
        Node[] written = [.. words.Select((word, i) => Turning(word.Name, new(Place3(i), 20), 570, 420, isWord: true))];
        // cards and cardTransList run in the same order, thirteen pictures and then six words. The
        // problems are twelve and then six, and the answers of the last six end in a question
        // mark, as the names of the word pieces do. The second stage repeats the twelve pairs of
        // the first in beside, so that the pairs for words start at index 12, where the word
        // questions start.
        var part = new C6_L12_V3
        {
            tutor = ["Look! Here is a bank.", "Tap it, and it turns into its word!", "Grandma's house is far away. Now it says \"far\".", "And this mouse? She is lost."],
            tutorTrans = Later(Group("examples", 0, 0, 0, 0,
                new TurnsWithMarks(),
                Example("bank", View(Place.Street, 1.4f, 0, 40, House(Bank, -330, 820, -400), Coins())),
                Example("far", View(Place.Mountains, 1.2f, 0, 20, Friend("mei", -560, Pose.UseATelescope, 1.25f, -440).FacingRight(), Near("cottage", 60, 130, 100))),
                Example("lost", View(Place.Forest, 1.3f, 0, 40, Mouse(-330, Pose.Hold, 1.6f, -470, "map upside down").Feels(Feeling.Worried))))),
            firstquiz = Later(Group("pictures", 0, 0, 0, 0,
                [Group("places", 0, 0, 0, 0, [new TurnsWithQuestions { Each = 4 }, .. where.Select((place, page) => Later(View(place, 1.2f, page * 200 - 200, 40)))]), FewAtOnce.Of(pictures, atOnce: 3, beside: beside), .. pictures])),
            secondquiz = Later(Group("words", 0, 0, 0, 0, [Landscape(Place.Hills, 1.4f, 0, 160), FewAtOnce.Of(written, atOnce: 3, beside: [.. beside, .. besideWords]), .. written])),
            cards =
            [
                .. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture }),
                .. words.Select(w => new Card { _identifier = $"{w.Name}?" }),
            ],
            cardTransList = [.. pictures, .. written],
            problems = [.. order.Select(i => Ask(cards[i].Asked, cards[i].Name)), .. askedWords.Select(i => Ask(words[i].Asked, $"{words[i].Name}?"))],
        };
        // This can't move into the initializer above, because it reads the lines from the finished
        // part.
        part.tutorAudio = Spoken(part.tutor);
        // Eighteen pages meet twelve names from order and six from askedWords, by position. Zip
        // drops what is left over on the longer side, so with a page too few the last question
        // would have none. The names go without a question mark here, since SignOf gets the word
        // itself.
        return On(Place.Classroom,
            Scene(part, part.tutorTrans, part.firstquiz, part.secondquiz,
                HappensNow(part.cardTransList,
                    WhereItLeads().Zip([.. order.Select(i => cards[i].Name), .. askedWords.Select(i => words[i].Name)], (page, word) => page.With(PicturesAndWords.SignOf(word))))));

        // A heap of 5 + 4 + 3 + 2 = 14 coins. The rows rise by 76, less than the 122 of a coin, so
        // that they overlap.
        static Node Coins() => AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(5 - row, 122) select Pic("🪙", 380 + x, -310 + row * 76, 122));

        static Node Example(string word, Node page) => page.With(Later("right", Group("", 0, 0, 0, 0, Panel("word", 520, 250, 560, 230, Color.Yellow, new Springy(), Text(word, 150, 0, 0, 520, weight: 800)))));

        // What is found gets a sign with its word; of a sign only the word is there at first.
        Node Turning(string name, Vector2 at, float width, float height, bool isWord)
        {
            var letters = isWord ? 120 : 92;
            // For a picture this is a strip 140 high near its lower edge; for a word it fills the
            // whole piece.
            var word = Named("letter", Panel("", 0, isWord ? 0 : -270, width, isWord ? height : 140, Color.Yellow, new Springy(), Text(name, letters, 0, 0, width - 20, weight: 800)));
            // A word's sign is itself the choice in the second stage, so it has to be readable
            // from the start.
            if (!isWord) word.Hide();
            // The name with its question mark must match the identifier of the word's card. A word
            // has an empty face, and its picture waits in normal instead.
            return Group(isWord ? $"{name}?" : name, at.X, at.Y, width, height,
                new Shape { Color = Color.Clear }, Later("right", Group("", 0, 0, width, height, new Sparkling())),
                Group("face", 0, 0, 0, 0, isWord ? null : Pic(PictureOf(name), 0, 30, width - 20)),
                word, isWord ? Later("normal", Pic(PictureOf(name), 0, 0, height, new Springy())) : null, WrongSign(160));
        }
    }

    // A dark hall with a big bright screen, and red seats before it.
    static Node Film(Backdrop where, params IEnumerable<IPiece?> shown) => View(Place.Theatre, Mood.Night, 1.4f, 0, 40,
        Flat("dark", 0, 0, 2400, 1300, "#1C1538", 0), Pic("soft light", 0, 90, 1900), Box(0, 110, 1300, 720, 24, "#3A2F66", "#2A2150"),
        Group("film", 0, 110, 1250, 670, [new Mask { Radius = 14 }, Landscape(where, .7f), .. shown]),
        AsOne(SideBySide(8, 250).Select(x => Box(x, -400, 236, 250, 60, "#C93A55", "#8E2440"))));

    // One for each question.
    static Node[] WhereItLeads()
    {
        static Node Snail(float x, float size = 1, float y = -430) => Friend("snail", x, size: size, y: y);
        static Node Road(Mood hour, float x, params IEnumerable<IPiece?> with) => View(Place.Street, hour, 1.5f, x, 60,
            [Flat("road", 0, -330, 2400, 460, "#8D97AB", 0), AsOne(SideBySide(6, 190).Select(at => Flat("stripe", at, -330, 104, 440, Color.White, 6))), .. with]);
        // Within this method the name hides the House from Houses, which V3 calls with four
        // values. Here the height and the size are fixed, and a call with four values wouldn't
        // compile.
        static Node House(Sprite picture, float x) => Pic(picture, x, -40, 820);
        // The pages follow the questions, not cards: the first is the crossing, as order starts
        // with 6, and the thirteenth is lost, as askedWords starts with 1. A word asked in both
        // stages, such as far, has a page in each part.
        return
        [
            Road(Mood.Day, 0, Pic("🚗", -760, -60, 460), Pic("🚕", 760, -60, 460), Mouse(-420, Pose.Run, 1.2f).FacingRight().Moves(-60, -430, .1f, 1.2f), Snail(400, 1.2f)),
            View(Place.Room, Mood.Night, 1.4f, 0, 40, AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(8 - row, 190) select Pic("🪙", x, -350 + row * 112, 200)),
                Snail(0, 1.2f, 40).Feels(Feeling.Asleep), Pic("💤", 330, 160, 200).Comes(.4f), Mouse(-700, Pose.Hush, .95f).FacingRight()),
            View(Place.Station, 1.3f, 0, 40, Pic("🚂", -1100, -90, 860).Moves(-300, -90, 0, 1), Friend("snail", -1010, size: .7f, y: 60).Moves(-210, 60, 0, 1), Mouse(560, Pose.Cheer, 1.2f)),
            View(Place.Hills, Mood.Evening, 1.4f, 0, 40, House("🏠", 60), Near("linden", -420, 60, 900).Wobbles(4, .2f).Wobbles(4, .9f), Mouse(640, Pose.Ears, 1.15f).Feels(Feeling.Surprised), Snail(-30, .5f, -430)),
            View(Place.Mountains, 1.3f, 100, 20, Mouse(-480, Pose.PointUp, 1.5f, -500).FacingRight(), Near("cottage", 200, 120, 120), Snail(320, .2f, 62)),
            View(Place.Hills, Mood.Night, 1.2f, 0, 30, Ahead(), House("🏠", -600), House("🏡", 600), Mouse(-260, Pose.Wave, 1).FacingRight(), Snail(280, 1.1f)),
            View(Place.Forest, 1.3f, 200, 40, Friend("mouse", 0, Pose.Hold, 1.4f, 250, "map upside down").Turned(180).Feels(Feeling.Happy).Meant(), Snail(620, 1.1f)),
            Film(new(Place.Mountains, Mood.Evening), Friend("🦁", -60, Pose.Sing, 1.05f, -330), Pic("🎶", 330, 100, 220).Comes(.3f)).With(Mouse(-640, Pose.Hold, 1.15f, holds: "🍿"), Snail(640, 1.15f)),
            View(Place.Hills, 1.5f, 0, 40, Pic("⬅️", 520, -190, 420), Back(-60, 2.1f, -500), Pic("❤️", -180, -150, 200).Grows(1.2f, .2f, .3f).Grows(1, .6f, .3f).Grows(1.2f, 1, .3f)),
            View(Place.Hospital, 1.4f, 200, 40, Friend("👩🏻‍⚕️", -420, Pose.Hold, 1, -430, "🔦").FacingRight(), Friend("🐊", 280, Pose.Cheer, 1.5f, -430), Snail(760, .8f).Feels(Feeling.Scared)),
            View(Place.Street, 1.5f, -200, 40, Pic("📮", 180, -90, 720), Mouse(-500, Pose.PointUp, 1.3f).FacingRight(), Pic("✉️", -280, 60, 230).Moves(180, 60, .2f, .7f).Grows(.3f, .6f, .4f), Friend("snail", 110, size: .7f, y: 250)),
            View(Place.Street, Mood.Night | Mood.Snow, 1.5f, 0, 40, Pic("🚏", 620, -110, 640), Mouse(240, Pose.Shoulders, 1.2f).Feels(Feeling.Tired),
                Friend("bear", -180, Pose.Shoulders, 1.15f, -430).Feels(Feeling.Tired), Snail(-600, 1.2f).Feels(Feeling.Asleep)),
            View(Place.Forest, Mood.Evening, 1.4f, -100, 40, Together("mouse", Pose.Hug, "pip", -60, 1.5f, -460), Pic("🗺️", 560, -180, 420).Comes(.4f)),
            Road(Mood.Evening, 200, Pic("🚌", 700, 0, 640), Snail(-560, 1.5f).FacingRight().Moves(-380, -430, .1f, 2), Mouse(60, Pose.Refuse, 1.25f).FacingRight()),
            View(Place.Hills, Mood.Night, 1.3f, 0, 40, Pic("🌕", 200, 230, 430), Pic("🪜", -300, -100, 760), Friend("mouse", -280, Pose.PointUp, .9f, 60).FacingRight().Feels(Feeling.Hungry).Meant(), Snail(340, 1.1f)),
            View(Place.Kitchen, 1.8f, 0, 60, Friend("mouse", -100, Pose.Stand, 2.3f, -760).Feels(Feeling.Yummy).OnFace(Pic("🧀", 0, 0, 0), -.25f, .34f)),
            View(Place.Hills, Mood.Evening, 1.2f, 0, 30, Ahead(), AsOne(new[] { -640, 640 }.Select(x => AsOne(
                Box(x, 40, 620, 1000, 20, x < 0 ? "#F6B9A8" : "#B9D9F2", x < 0 ? "#E59A88" : "#94BCDD"), Box(x, 30, 460, 470, 16, "#FFF3C4", "#FFDF8A").Edged(18, "#FFFFFF")))),
                Friend("panda", -640, Pose.Wave, .8f, -205).FacingRight(), Snail(640, .95f, -205).Floating(), AsOne(new[] { -640, 640 }.Select(x => Plank(x, -220, 540, 40))), Pic("🥟", -470, 60, 190).Moves(470, 60, .2f, 1)),
            MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.Cakes), MainStreet.Corner(1, MainStreet.Hospital), Back(60, 1.4f).Moves(-330, -158, .1f, 1.2f), Snail(-740, 1), Pic("⬅️", 360, -200, 330)),
        ];
    }
}
