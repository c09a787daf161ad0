using static Kestova.Camps.Answering;
using static Kestova.Lessons.Pages;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Two stand on one ground, and one sees at once who is taller, faster or older. Snail gets a lift wherever she can.
public sealed partial class C9_L09
{
    // With room for a sentence and its words below.
    static Node Above(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.6f, 0, 240, Group("there", 0, 240, 0, 0, with).Sized(.88f));

    static Node Rider(float x, float y, float size = .3f) => Friend("snail", x, Pose.Cheer, size, y).Meant();

    public Node V3()
    {
        (string Heard, string Before, string Word, string After, Node Page)[] told =
        [
            ("Dad is two metres tall, and Mum isn't.", "Dad is", "taller", "than Mum.", Above(new(Place.Room), Friend("dad", -330, Pose.Stand, 1.2f), Friend("mum", 330, Pose.Stand, .85f), Rider(-330, 440))),
            ("The bus does fifty, and the bike does ten.", "The bus is", "faster", "than the bike.", Above(new(Place.Street), Pic("🚌", 560, -60, 760).Moves(-430, -60, 0, 1.4f), Pic("🚲", 520, -190, 330))),
            ("Frog needs a minute, and Snail needs a day.", "Snail is", "slower", "than Frog.", Above(new(Place.River), Friend("🐸", -400, Pose.Jump, 1, -300).Meant(), Friend("snail", 400, Pose.Sleep, 1.5f))),
            ("Bear carries ten boxes, and Fox carries one.", "Bear is", "stronger", "than Fox.", Above(new(Place.Street),
                [Friend("bear", -400, Pose.Cheer, .85f), .. Enumerable.Range(0, 4).Select(i => Pic("📦", -400, 230 + i * 105, 170).Floating()), Friend("fox", 400, Pose.Carry, .95f, holds: "📦").Feels(Feeling.Effort)])),
            ("Grandma is seventy, and Mum is forty.", "Grandma is", "older", "than Mum.", Above(new(Place.LivingRoom), Friend("grandma", -330, Pose.Wave, 1.05f), Friend("mum", 330, Pose.Wave, 1.05f))),
            ("The lamb is one, and the sheep is six.", "The lamb is", "younger", "than the sheep.", Above(new(Place.Farm), Friend("🐑", -430, Pose.Jump, .55f), Friend("🐑", 260, Pose.Stand, 1.35f))),
            ("The bird flies over the roof.", "It's", "higher", "than the house.", Above(new(Place.Hills), Pic("🏠", 0, -150, 430), Pic("🕊️", 0, 200, 260).Floating().Bobs(0, 30, .3f))),
            ("Panda jumped into the puddle, and Fox didn't.", "Panda is", "wetter", "than Fox.", Above(new(Place.Park), Pic("puddle", -380, -320, 620).Floating(), Friend("panda", -380, Pose.Jump, 1), Pic("💦", -640, 60, 260).Floating(), Friend("fox", 430, Pose.Laugh, 1))),
            ("Duck hatched in March, and Pip hatched in May.", "Duck is", "older", "than Pip.", Above(new(Place.Garden), Friend("🦆", -380, Pose.Stand, 1.4f), Friend("pip", 400, Pose.Stand, .8f))),
            ("", "And you are getting …", "", "faster and faster!", Above(new(Place.Street), Friend("rabbit", 1000, Pose.Run, 1.05f).Moves(-60, Ground, 0, 2), Pic("💨", 1200, -160, 330).Floating().Moves(260, -160, 0, 2))),
        ];
        string[] words = ["older", "wetter", "taller", "younger", "slower", "higher", "faster", "stronger"];
        const float line = -112;
        Node before = Text("", 64, -430, line, 460, weight: 800), gap = Text("", 70, 0, 0, 370, color: Color.Green.Darker(.3f), weight: 800), after = Text("", 64, 430, line, 460, weight: 800);
        var part = new C9_L09_V3
        {
            sentences =
            [
                .. told.Select(t => new QuestionIsTwoPart
                {
                    _questionText1 = t.Before,
                    _questionText2 = t.After,
                    _answer = t.Word,
                    _questionAudio = Spoken(t.Word == "" ? $"{t.Before} {t.After}" : $"{t.Heard} {t.Before} … {t.After}"),
                }),
            ],
            items = [.. words.Select(w => new TapItem { _identifier = w })],
            itemObjs = [.. words.Zip(InRows(8, 4, 450, 150, 0, -320), (word, at) => ItemNode(word, 424, 128, at.X, at.Y))],
            putText = gap.Get<Label>(),
            extraText1 = before.Get<Label>(),
            extraText2 = after.Get<Label>(),
        };
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 74;
        return On(Place.Classroom, Scene(part,
        [
            WithEachQuestion(told.Select(t => t.Page)),
            Box(0, -300, 2000, 500, 0, "#FFF6E0", "#F6E3BC"),
            before,
            after,
            Group("text", 0, line, 0, 0, Group("Image", 0, 0, 380, 112, new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow }, gap)),
            .. part.itemObjs,
        ]));
    }

    public Node V5()
    {
        const float a = -560, b = 40, c = 640;
        string[] story = Lines("Big animals are strong. | But look at this ant! | She carries a leaf that's bigger than she is.");
        var part = new C9_L09_V5 { intStr = story, initAudio = Spoken(string.Join(' ', story)) };
        static Node Looks(string who, float x) => who switch
        {
            "ant" => AsOne(Friend("🐜", x, Pose.Stand, .55f), Pic("🍃", x, -90, 330).Floating()),
            "elephant" => Friend("🐘", x, Pose.Stand, 1.3f),
            "hare" => Friend("🐇", x, Pose.Stand, 1),
            "tortoise" => Friend("🐢", x, Pose.Stand, 1),
            _ => Friend("🦅", x, Pose.Fly, .85f, -60).Floating(),
        };
        var says = new Dictionary<string, (string Right, string Wrong, string Voice)>
        {
            ["ant"] = ("Yes! For her size she's stronger than Bear.", "Put me down! I'm working.", "pip"),
            ["elephant"] = ("Right. He can lift a tree.", "No, but I heard you. I have big ears.", "bear"),
            ["hare"] = ("Yes, and she's gone already.", "No time, sorry!", "rabbit"),
            ["tortoise"] = ("Right. He's older than your grandpa.", "Ask me again in ten years.", "grandpa"),
            ["eagle"] = ("Yes, she can see the whole forest.", "No. Look lower! I'm up here.", "owl"),
        };
        (string Line, string Answer, Backdrop Place, string[] Three, Func<float, IEnumerable<Node>> Does)[] asked =
        [
            ("Who is tiny, but carries a leaf like a roof?", "ant", new(Place.Garden), ["hare", "ant", "elephant"], x => [Friend("🐜", x, Pose.Cheer, .6f), Friend("bear", x, Pose.Cheer, .5f, -170).Feels(Feeling.Surprised).Meant()]),
            ("Who is stronger than a tractor and loves peanuts?", "elephant", new(Place.Farm), ["elephant", "tortoise", "hare"], x => [Friend("🐘", x, Pose.Cheer, 1.3f), Pic("🚜", x, 330, 330).Floating(), Rider(x + 60, 440, .25f)]),
            ("Who is faster than the dog and has longer ears?", "hare", new(Place.Hills), ["tortoise", "elephant", "hare"], x => [Friend("🐇", x, Pose.Run, 1).Moves(x - 500, Ground, .1f, 2), Pic("💨", x + 130, -190, 260).Floating().Comes(.2f)]),
            ("Who was here before Grandpa was born?", "tortoise", new(Place.Park), ["eagle", "tortoise", "ant"], x => [Friend("🐢", x, Pose.Cheer, 1.1f), Pic("🎂", x, 190, 330).Floating().Comes(.1f)]),
            ("Who flies higher than the kites?", "eagle", new(Place.Mountains), ["hare", "elephant", "eagle"], x => [Friend("🦅", x, Pose.Fly, .9f, 0).Floating(), Pic("🪁", x - 260, -130, 260).Floating().Comes(.1f)]),
        ];
        float[] at = [a, b, c];
        part.problems = [.. asked.Select(q => Ask(q.Line, q.Answer))];
        // The right ones come first: the same animal stands on several pages.
        var animals = asked.SelectMany(q => q.Three.Zip(at, (who, x) => (Page: q, Who: who, Spot: Spot(who, x, -90, 480, 560, Looks(who, x), who == q.Answer ? q.Does(x) : []))))
            .OrderByDescending(one => one.Who == one.Page.Answer).ToArray();
        part.Standing([.. animals.Select(one => (Card(one.Who, "", says[one.Who].Right, says[one.Who].Wrong, says[one.Who].Voice), one.Spot))]);
        foreach (var (_, _, spot) in animals) spot.Add(Later("signal", Group("", 150, 260, 130, 130, new PopUp(), Pic("📣", 0, 0, 130))));
        return On(Place.Forest, Scene(part,
            View(new(Place.Forest), 1.6f, 0, 60, Friend("🐜", -100, Pose.Hold, 1.1f), Pic("🍃", -100, 190, 760).Floating().Wobbles(4, .3f), Friend("🐘", 700, Pose.Stand, .8f)),
            WithEachQuestion(asked.Select((q, i) => View(q.Place, 1.2f + i % 2 * .2f, 0, 30, animals.Where(one => one.Page == q).OrderBy(one => one.Spot.Position.X).Select(one => one.Spot))))));
    }

    public Node V9()
    {
        (string Before, string Letter, string After, Node Page)[] asked =
        [
            ("The elephant is bi", "g", "ger than the mouse.", Above(new(Place.Zoo), Friend("🐘", -200, Pose.Stand, 1.5f), Friend("🐁", 430, Pose.Stand, .6f))),
            ("The hare is ", "f", "aster than the dog.", Above(new(Place.Meadow), Friend("🐇", -330, Pose.Run, 1), Friend("🐕", 430, Pose.Run, .95f), Rider(-330, 25, .25f))),
            ("The snail is slow", "e", "r than the frog.", Above(new(Place.River), Friend("snail", -330, Pose.Stand, 1.4f), Friend("🐸", 380, Pose.Jump, .9f, -300).Meant())),
            ("The giraffe is t", "a", "ller than the horse.", Above(new(Place.Zoo), Pic("giraffe stands", -260, 90, 880), Friend("🐎", 380, Pose.Stand, .6f))),
            ("Grandpa is o", "l", "der than Jun.", Above(new(Place.Park), Friend("grandpa", -300, Pose.Wave, 1.1f), Friend("jun", 300, Pose.Wave, .85f))),
            ("The chick is ", "y", "ounger than the hen.", Above(new(Place.Farm), Friend("🐥", -330, Pose.Stand, .6f), Friend("🐔", 300, Pose.Stand, 1.3f))),
            ("Bear is st", "r", "onger than Fox.", Above(new(Place.Forest), Friend("bear", -330, Pose.Carry, 1.1f, holds: "🪨"), Friend("fox", 360, Pose.Carry, 1, holds: "🪶").Feels(Feeling.Effort))),
            ("The kite is h", "i", "gher than the tree.", Above(new(Place.Hills), Pic("🌳", -200, -150, 400), Pic("🪁", 260, 200, 330).Floating().Wobbles(10, .4f), Friend("pip", 430, Pose.PointUp, .8f))),
            ("The fish is l", "o", "wer than the boat.", Above(new(Place.Sea), Pic("⛵", 0, 160, 460).Floating(), Flat("sea", 0, -230, 2300, 420, "#5DB5F2", 0), Pic("🐠", -160, -190, 260).Floating().Bobs(60, 0, .4f, .8f))),
            ("The ice is col", "d", "er than the water.", Above(new(Place.Snow), Pic("🧊", -330, -130, 430), Pic("🥛", 330, -130, 400), Friend("🐧", -330, Pose.Sit, .6f, 30).Meant())),
        ];
        var wrong = WrongSign(80);
        var part = new C9_L09_V9
        {
            question = [.. asked.Select(a => new QuestionIsTwoPart { _questionText1 = a.Before, _questionText2 = a.After, _answer = a.Letter })],
            btn_letter = ["a", "d", "e", "f", "g", "i", "l", "o", "r", "y"],
            m_leftImg = Group("pictures", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.Page))),
            m_rightImg = Group("nothing more", 0, 0, 0, 0, asked.Select(_ => Later(AsOne()))),
            btn_Box = new Node("letters") { AnchorMin = new(.15f, .135f), AnchorMax = new(.98f, .365f), Size = Vector2.Zero },
            s_parent = Group("keys", 0, 0, World.Width, World.Height),
            letter_Btn = Group("letter", 0, 0, 0, 0,
                new Shape { Color = Color.White, Radius = 32, Shadow = 10 },
                Later(new Node("click_img") { With = { new Shape { Color = Color.Clear, Radius = 32, Border = 10, BorderColor = Color.Yellow, Touchable = false } } }.Fill()),
                new Node("BT_text") { With = { new Label("", 88) { Weight = 800, Touchable = false } } }.Fill(-14),
                wrong,
                new C_Btn_Sel { x_Obj = wrong }),
            m_text = Group("sentence", 100, -90, 0, 0,
                Group("Image", 0, 0, 84, 100,
                    new Shape { Color = "#FFE9A8", Radius = 18, Border = 5, BorderColor = Color.Yellow },
                    Named("Letter", Text("", 74, 0, 0, 84, color: Color.Green.Darker(.3f), weight: 800))),
                Half("ExtraTxt _1"),
                Half("ExtraTxt _2")),
        };
        return WithCounter(On(Place.Playground, Scene(part,
            part.m_leftImg,
            part.m_rightImg,
            Box(0, -300, 2000, 500, 0, "#FFF6E0", "#F6E3BC"),
            part.m_text,
            part.btn_Box,
            part.s_parent,
            Models(part.letter_Btn))), part);

        static Node Half(string name) => Named(name, Text("", 70, 0, 0, 1200, weight: 800));
    }
}
