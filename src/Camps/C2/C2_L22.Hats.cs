using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words hang in the valley where they are true, and on its bridge everybody has a hat, as long as the wind likes it.
public sealed partial class C2_L22
{
    static Node Valley(Mood hour, Color light, float top) => AsOne(Landscape(new(Place.Hills, hour), 1.3f, 0, 130), Water(top, light));

    static Node SailingBoat(float x, float y, float size) => AsOne(Pic("⛵", x, y, size).Floating(), Near("swell", x, y - size * .36f, size * 1.15f));

    // Where a word has landed, it does what it says.
    public Node V7()
    {
        var scene = TapAndSee([.. Words.Select(w => w with { Question = $"Read! Where is the word {Marked(w.Text)}?" })], Then.FliesHome);
        var part = scene.Get<CardOneTapBlankPart>()!;
        (string Word, float X, float Y, Node There)[] places =
        [
            ("blow", -450, 205, Pic("blowing-cloud", -440, 375, 310).Floating()),
            ("up", 0, 205, AsOne(Pic("🎈", 0, 440, 190).Floating(), Friend("pip", 0, Pose.PointUp, .26f, 262).Floating())),
            ("down", 560, 205, AsOne(Pic("🌧️", 560, 395, 270).Floating(), Pic("💧", 500, 290, 60).Floating(), Pic("💧", 610, 290, 60).Floating())),
            ("river", -560, -150, AsOne(Friend("🐸", -600, Pose.Wave, .42f, -150).Floating(), Pic("🐟", -440, -30, 130).Floating())),
            ("bridge", 0, -150, Near("stone bridge", 0, -20, 580)),
            ("boat", 560, -150, SailingBoat(560, 20, 270)),
        ];
        foreach (var old in scene.Children.Where(c => c.Name is "house" or "owl" || c.Name.StartsWith("picture of", StringComparison.Ordinal)).ToArray()) old.Destroy();
        var middle = part.cardTransList.Average(c => c.Position.X);
        foreach (var card in part.cardTransList) card.Position += new Vector2(-middle, -140);
        foreach (var (word, x, y, there) in places)
        {
            scene.Add(Named($"picture of {word}", there)).Index = 0;
            scene[$"place of {word}"].Position = new(x, y);
        }
        scene.Lying(AsOne(Valley(Mood.Night, "#8C9CE8", 60), Pic("🌕", 290, 400, 150).Floating(), Near("reeds", -880, -170, 560).Lit("#8C98D8"), Near("reeds", 880, -200, 560).Lit("#8C98D8")));

        void Does(string word, string who, float turn, params Vector2[] way) => scene.Add(new DoesWhatItSays
        {
            Card = part.cardTransList.First(c => c.AllBelow<Label>().Any(l => l.Text == word)),
            Place = scene[$"place of {word}"],
            Who = scene[$"picture of {who}"],
            Turn = turn,
            Way = way,
        });

        Does("up", "up", 0, new(0, 150), new(0, 60), new(0, 130));
        Does("down", "down", 0, new(0, -170), new(0, -120), new(0, -170));
        Does("boat", "boat", 0, new(-124, 0), new(64, 12), new(-124, 0), new(24, 12));
        Does("bridge", "bridge", 0, new(0, 40), new(0, 0), new(0, 40));
        Does("river", "river", 0, new(0, 130), new(0, -30), new(0, 130));
        foreach (var (i, other) in new[] { "up", "down", "river", "bridge", "boat" }.Index())
            Does("blow", other, 0, new(60 + i * 14, 10), new(90 + i * 14, 0));
        return scene;
    }

    static readonly (string Who, Sprite Hat)[] hats =
    [
        ("panda", "cook's cap"), ("rabbit", "wizard's hat"), ("bear", "fire hat"), ("pip", "beret"), ("owl", "pilot's cap"),
        ("jun", "farmer's hat"), ("mei", "busby"), ("mouse", "hard hat"), ("grandpa", "police cap"), ("fox", "spy's hat"),
    ];

    public Node V8()
    {
        static Node Wind() => Pic("blowing-cloud", -320, 330, 330).Floating();
        static Node Boat() => SailingBoat(-480, -190, 330);
        static Node Frog() => Friend("🐸", 20, Pose.Stand, .52f, -480).Floating();
        static Node StoneBridge() => Near("stone bridge", 230, -230, 1150);
        static Node House() => Near("cottage", -760, 40, 470);
        static Node Hat() => Pic("🎩", -745, 290, 190).Floating();
        static Node Balloon() => AsOne(Pic("🎈", 20, 350, 290), Arrow(22, 385, 1).Sized(.33f)).Floating();
        static Node Rain() => AsOne(Pic("🌧️", 330, 340, 300), Arrow(330, 350, -1).Sized(.33f)).Floating();

        (Mood Hour, Color Light, Color Lawn)[] day = [(Mood.Day, Color.White, "#8FD468"), (Mood.Evening, "#F5B8C4", "#A9B86A"), (Mood.Night, "#8C9CE8", "#3F7268")];
        static Node Banks(Color lawn) => AsOne(Oval(-790, -140, 560, 130, lawn, lawn.Darker(.15f)), Oval(900, -470, 620, 330, lawn, lawn.Darker(.15f)));

        var part = new CardQuizPart();
        return WithCounter(part.LooksFor(Place.Hills,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => day[i < 4 ? 0 : i < 7 ? 1 : 2]).Select(now => AsOne(Valley(now.Hour, now.Light, -20), Banks(now.Lawn)))),
                .. hats.Select((h, i) => Friend(h.Who, -220 + i * 98, Pose.Wave, h.Who == "mouse" ? .4f : .32f, i is 0 or 9 ? -70 : -45, wears: h.Hat).Floating().With(answer: i + 1)),
            ],
            [
                Playing("wind", -320, 330, 300, 240, Wind(),
                    Wind().Bobs(50, 0, .1f).Bobs(50, 0, .8f),
                    Pic("💨", -130, 270, 130).Moves(700, 330, .1f, 1.2f),
                    Pic("🍃", -130, 220, 110).Moves(900, 120, .2f, 1.2f).Turns(500, .2f, 1.2f)),
                Playing("up", 20, 350, 240, 290, Balloon(), Balloon().Moves(0, 700, .1f, 1.6f)),
                Playing("down", 330, 340, 290, 260, Rain(),
                    Rain().Wobbles(6, .1f),
                    Pic("💧", 260, 250, 90).Floating().Moves(260, -250, .1f, .6f),
                    Pic("💧", 390, 250, 90).Floating().Moves(390, -250, .4f, .6f)),
                Playing("bridge", 260, -150, 900, 190, StoneBridge(),
                    StoneBridge(),
                    // They cross it, too.
                    Friend("🦆", -150, Pose.Walk, .34f, -70).FacingRight().Floating().Moves(560, -30, 0, 1.6f)),
                Playing("river", 20, -290, 290, 190, Frog(),
                    Frog().Does(Pose.Wave, 0).Feels(Feeling.Happy),
                    Pic("🐟", 170, -340, 140).Floating().Moves(30, 40, .1f, .45f).Turns(-140, .1f, .9f).Moves(-130, -340, .55f, .45f)),
                Playing("house", -760, 40, 340, 330, House(),
                    House().Wobbles(4, .1f),
                    Pic("🦉", -600, 60, 160).Floating().Comes(.2f)).Nearer(),
                Playing("hat", -745, 290, 190, 170, Hat(),
                    Pic("🐦", -735, 300, 130).Floating().Moves(-590, 310, .4f, .4f).Wobbles(14, .9f),
                    Hat().Wobbles(12, .1f)).Nearer(),
                Playing("boat", -470, -190, 300, 320, Boat(), Boat().Wobbles(8, .1f).Bobs(90, 0, .1f, .6f)).Nearer(),
                Playing("king", 835, -150, 210, 420, King(835, Pose.Stand, .64f, -370), King(835, Pose.Head, .64f, -370).Does(Pose.Jump, .6f)),
            ],
            ("Who runs and says: Stop, stop?", "king"),
            ("Whoosh! I can't see it. Blow, blow!", "wind"),
            ("My balloon! It's flying …", "up"),
            ("It has a door and a red roof.", "house"),
            ("We walk over it. Our feet are dry!", "bridge"),
            ("Splash! The rain comes …", "down"),
            ("Fish and frogs live in it.", "river"),
            ("Blow, wind, blow! Where are you, wind?", "wind"),
            ("It's tall and black. Is it for my head?", "hat"),
            ("It has a yellow sail. What is it?", "boat")), part, AllHatsFly()).Ends("mouse", "Blow, wind, blow! Up, up, up! Bye-bye, hats!");
    }

    // Only the king has his again.
    static Node AllHatsFly() => OnTheRiver(Mood.Night, "#8C9CE8", -60,
        Pic("🌕", 250, 330, 220).Floating(),
        new Confetti(),
        Pic("blowing-cloud", -730, 170, 430).Floating().Bobs(50, 0, .3f).Bobs(50, 0, 1.5f),
        AsOne(hats.Where((_, i) => i % 2 == 1).Select((h, i) => AsOne(
            Friend(h.Who, -420 + i * 205, Pose.Head, h.Who == "mouse" ? .75f : .56f, -90 + (2 - Math.Abs(i - 2)) * 22).Feels(Feeling.Surprised).Looks(0, 9).Floating(),
            Pic(h.Hat, -420 + i * 205, 260, 200).Floating().Moves(-390 + i * 215, 400 - i % 2 * 70, .2f, 1).Turns(i * 67 % 60 - 30, .2f, 1)))),
        King(680, Pose.Cheer, .62f, -70, "top hat").Feels(Feeling.Proud).Floating(),
        Near("stone bridge", 0, -380, 1960).Lit("#A8A8E0"));
}
