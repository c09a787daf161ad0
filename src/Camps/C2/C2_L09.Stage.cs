using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the circus words fall into a box, and somebody comes out who stays. In the theatre everybody has a picture behind them.
public sealed partial class C2_L09
{
    public Node V6()
    {
        var quiz = TapAndSee([.. Words.Select(w => w with { Question = $"{w.Question} {FindTheWord(w.Text)}." })], Then.FallsIn);
        string[] asked = [.. quiz.Get<CardQuizPart>()!.problems.Select(q => q._answer)];
        (string Who, Pose Does)[] artists = [("🐶", Pose.Run), ("rabbit", Pose.Jump), ("jun", Pose.Swim), ("owl", Pose.Fly), ("panda", Pose.Climb), ("mei", Pose.Walk)];
        float[] places = [-60, 450, -290, 680, -520, 880];
        // They come in the order in which their words are found.
        Node Artist(int i)
        {
            var (who, does) = artists[Array.FindIndex(Words, w => w.Text == asked[i])];
            return Friend(who, places[i], does, .4f, -345).AtIt().Feels(Feeling.Laughs);
        }
        var ring = WithEachQuestion(Enumerable.Range(0, asked.Length).Select(found => AsOne(Enumerable.Range(0, found).Select(Artist))));
        return quiz.Lying(ring);
    }

    static Node Backcloth()
    {
        Backdrop[] painted = [new(Place.Mountains), new(Place.Park), new(Place.Meadow), new(Place.Jungle), new(Place.Sea), new(Place.Bedroom, Mood.Night)];
        return Group("backcloth", 110, 190, 1420, 620, new Mask(), WithEachQuestion(painted.Select(place => Landscape(place, .78f, 0, 60))));
    }

    public Node V7()
    {
        (string Word, string Ask, string Line)[] acts =
        [
            ("run", "The dog sees a ball!", "Run, dog, run!"),
            ("hop", "The rabbit is happy!", "Hop, rabbit, hop!"),
            ("swim", "Splash! We are in the sea!", "Swim, swim, swim!"),
            ("fly", "It has wings!", "Fly, little bird, fly!"),
            ("climb", "Up, up, up we go!", "Climb, climb, climb!"),
            ("walk", "Don't run! The baby is asleep.", "We walk, and we are quiet."),
        ];
        static List<Sprite?> Frames(string name) => [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"{name} {i}")];
        var part = new C2_L09_V7
        {
            run_sprites = Frames("dog runs"),
            hop_sprites = Frames("rabbit hops"),
            swim_sprites = Frames("jun swims"),
            fly_sprites = Frames("owl flies"),
            climb_sprites = Frames("panda climbs"),
            walk_sprites = Frames("mei walks"),
            cards = [.. Words.Zip(acts,
                (w, a) => new Card { _identifier = w.Text, _sprite = w.Picture, _rightdescription = a.Line, _rightaudio = Spoken(a.Line) })],
            problems = [.. new[] { 3, 0, 1, 4, 2, 5 }.Select(i => Ask($"{acts[i].Ask} Touch {Marked(acts[i].Word)}.", acts[i].Word))],
        };
        part.cardTransList = [.. Words.Select((w, i) =>
        {
            var card = CardNode(w.Text, 225, 225, 195 + (i - 2.5f) * 245, -215);
            card.Add(Group("outline", 0, 0, 225, 225,
                new Shape { Color = Color.Clear, Radius = 50, Border = 8, BorderColor = "#BFD9F2", Touchable = false }));
            return card;
        })];
        part.char_Anim = new CharAnim { anim_interval = .11f };
        var actor = Later(Group("actor", 195, 190, 570, 570, new Picture { Touchable = false }, part.char_Anim));
        return On(Place.Theatre, Scene(part, [Backcloth(), Host(), actor, .. part.cardTransList]));
    }
}
