using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Around the castle somebody comes with every word. Inside it is tidy now, and everything is glad to be found.
public sealed partial class C1_L22
{
    public Node V7()
    {
        var said = Words.Retold(
            "Pig is asleep in the garden.",
            "The queen is waving to you.",
            "Robot is sweeping the floor.",
            "One sock is still wet.",
            "The train is going round the castle.");
        Node[] come =
        [
            AsOne(Friend(pig, -240, Pose.Stand, .95f, -530).Feels(Feeling.Asleep), Near("roses", -240, -370, 440)),
            Friend(queen, 195, Pose.Wave, .62f, -280),
            Friend("robot", 560, Pose.Sweep, .85f, -400),
            Group("wet sock", -640, 40, 300, 360, Pic(sock, 0, 20, 300), Pic("💧", 20, -180, 90)),
            Pic("🚂", 800, -110, 330),
        ];
        int[] asked = [1, 4, 2, 0, 3];
        var scene = ReadTheCard([.. asked.Select(i => (said[i], come[i]))],
            Landscape(new(Place.Castle, Mood.Evening), 1.5f, 300, 190),
            Near("tracks", 1180, -255, 1000),
            Near("oak", -880, 130, 1100),
            Cord(Color.White, 8, new(-900, 230), new(-640, 190), new(-330, 230)));
        scene["mei"].Destroy();
        return scene;
    }

    public Node V8()
    {
        static Node Portrait(Feeling feels) => Panel("portrait", -260, 210, 270, 320, "#CFE8FF",
            Group("in its frame", 0, 0, 230, 280, new Mask { Radius = 20 },
                Friend(queen, 0, Pose.Wave, .68f, -285).Feels(feels))).Framed(Color.Yellow);
        static Node Television(params IEnumerable<IPiece?> with) => AsOne([Pic("📺", 775, 262, 260), .. with]);
        static Color Light(int question) => question < 3 ? Color.White : question < 6 ? "#FFD0B8" : "#9A94E0";

        var scene = Closing(new CardQuizPart().LooksFor(Place.Castle,
            [
                // It gets late.
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => AsOne(Hall(Light(i)), Near("castle window", 60, 150, 640).Lit(Light(i))))),
                Host(),
                Plank(590, 130, 620, 30, Color.Yellow),
                Table(115, Ground, 520, 190),
            ],
            [
                Spot("queen", -260, 210, 280, 330, Portrait(Feeling.None), Portrait(Feeling.Laughs).Wobbles(6, .1f)).Nearer(),
                Spot("star", 60, 190, 200, 220, Pic("⭐", 60, 190, 150), Pic("soft light", 60, 190, 700).Floating(), Pic("⭐", 60, 190, 150).Grows(1.7f, .1f, .6f), Pic("🌙", 150, 330, 90)).Nearer(),
                Spot("radio", 420, 235, 220, 200, Pic("📻", 420, 235, 220),
                    Pic("📻", 420, 235, 220).Wobbles(9, .1f).Wobbles(9, .7f),
                    Pic("🎵", 350, 300, 90).Comes(.2f).Moves(290, 400, .2f, 1.4f),
                    Pic("🎶", 480, 310, 90).Comes(.5f).Moves(540, 400, .5f, 1.2f)).Nearer(),
                Spot("TV", 775, 262, 250, 240, Television(), Television(Pic(pig, 760, 242, 110).Comes(.1f).Wobbles(15, .4f))).Nearer(),
                Spot("pen", -20, -70, 200, 200, Pic("🖊️", -20, -70, 200),
                    Panel("paper", -20, -80, 220, 160, Color.White, Text("Q", 130, 0, 0, 210, 150, Color.Purple, weight: 800)),
                    Pic("🖊️", -90, -20, 160).Moves(60, -30, .1f, .8f)).Nearer(),
                Spot("pig", -330, -200, 250, 300, Friend(pig, -330, Pose.SitOnTheGround, .7f, -360), Friend(pig, -330, Pose.Dance, .7f, -360).Bobs(0, 70, .1f)).Nearer(),
                Spot("teddy", 250, -60, 200, 200, Pic("🧸", 250, -60, 220), Pic("🧸", 250, -60, 220).Bobs(0, 90, .1f).Bobs(0, 90, .8f)).Nearer(),
                Spot("robot", 800, -110, 250, 420, Friend("robot", 800, Pose.Wave, .82f, -360), Friend("robot", 800, Pose.Sweep, .82f, -360)).Nearer(1.4f),
                Spot("sock", 600, -225, 180, 240, Pic(sock, 600, -225, 230),
                    Pic("🐭", 580, -180, 120).Moves(575, -70, .1f, .4f), Pic(sock, 600, -225, 230)).Nearer(),
                Playing("train", 430, -245, 200, 200, Pic("🚂", 430, -245, 230),
                    Pic("🚂", 430, -245, 230).Moves(-1200, -245, .3f, 1.6f).Sounds("fx:whoosh", .3f)),
            ],
            ("P, p! He's pink, and he says oink.", "pig"),
            ("P, p! The queen writes with it.", "pen"),
            ("Q, q! That's me!", "queen"),
            ("R, r! Beep! He tidies up.", "robot"),
            ("R, r! It sings: la, la, la!", "radio"),
            ("S, s! Put it on your foot.", "sock"),
            ("S, s! I see it at night.", "star"),
            ("T, t! It goes choo, choo!", "train"),
            ("T, t! He's brown and soft.", "teddy"),
            ("T, t! Let's watch it!", "TV")), Grows.Cake).Ends("mei", "What a tidy room! Cake for everybody!");
        // The queen leads, and she has a voice.
        var part = scene.Get<QuizPart>()!;
        part.voice = "grandma";
        foreach (var question in part.problems) question._questionAudio = Spoken(question._questionText!, part.voice);
        return scene.Speaks(queen, with: part.voice);
    }
}
