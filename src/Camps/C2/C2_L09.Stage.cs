using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the circus a word calls an artist. In the theatre everybody waits for theirs.
public sealed partial class C2_L09
{
    public Node V6()
    {
        var tub = Near("long bath", -230, -230, 900);
        return AskOnPages(Place.Circus, "rabbit",
            ToRead("Rabbit can't get past the elephant. She has to [hop]!", "run, fly", "Hop, hop! Over the elephant!",
                new(Place.Circus), 1.2f, AsOne(Friend("rabbit", -620, Pose.Stand, 1.15f, Foot), Friend("🐘", -60, Pose.Sit, 1.2f, Foot)),
                Friend("🐘", -130, Pose.Sit, 1.2f, Foot), Friend("rabbit", -560, Pose.Jump, .9f, -60).FacingRight().Moves(-130, 100, .1f, .4f).Moves(160, -330, .6f, .4f)),
            ToRead("The water is warm. Now Jun can [swim].", "walk, climb", "Splash! Now we are all wet.", new(Place.Circus), 1.4f, AsOne(Friend("jun", -640, Pose.Stand, 1.1f, Foot).Wears(Clothes.Bathing), tub),
                Friend("jun", -230, Pose.Swim, 1.25f, -150).Floating(), tub.Copy(), Pic("💦", -700, 130, 300).Comes(.2f).Sounds("fx:splash", .2f)),
            ToRead("Owl opens her wings. Can she [fly]?", "swim, hop", "Look up! Owl can fly!", new(Place.Circus), 1.3f, Friend("owl", -330, Pose.Stand, 1.4f, Foot),
                Friend("owl", -330, Pose.Fly, 1.3f, -240).Moves(-560, -100, .1f, .6f).Moves(-130, -100, .8f, .8f), Friend("🐌", -330, Pose.Eyes, .7f, Foot)),
            ToRead("Panda wants to go up, up, up! He has to [climb].", "fly, run", "Bye-bye, Panda!", new(Place.Circus), 1.5f, Friend("panda", -330, Pose.PointUp, 1.35f, Foot),
                Friend("panda", -330, Pose.Climb, 1.35f, Foot).Moves(-330, -330, .1f, 1.2f)),
            ToRead("Shh! On the rope, Mei has to [walk].", "hop, climb", "Who is walking behind her?", new(Place.Circus), 1.2f, AsOne(Rope(), Friend("mei", -700, Pose.Stand, .95f, -150).Floating()),
                // Somebody walks behind her.
                Rope(), Friend("mei", -560, Pose.Walk, .95f, -150).AtIt().FacingRight().Floating().Moves(-60, -150, .1f, 1.8f), Friend("🐌", -800, Pose.Stand, .5f, -150).FacingRight().Floating()),
            ToRead("There's the ball! Now the dog can [run].", "swim, walk", "He has got it! Good dog!", new(Place.Circus), 1.4f, Friend("🐶", -330, Pose.Stand, 1.35f, Foot),
                Friend("🐶", -640, Pose.Run, 1.3f, Foot).AtIt().FacingRight().Moves(60, Foot, .1f, .7f).Moves(-330, Foot, .9f, .6f), Pic("⚽", 130, -350, 190).Turns(-600, .1f, 1.2f)));

        static Node Rope() => AsOne(Box(-890, -290, 40, 320, 14, "#E0705E", "#B8504A"), Box(430, -290, 40, 320, 14, "#E0705E", "#B8504A"), Cord("#FFF1C9", 16, new(-890, -140), new(-230, -155), new(430, -140)));
    }

    public Node V7()
    {
        // Who is meant stands there already.
        (string Word, string Ask, string Line, Backdrop Where, Node Waits)[] acts =
        [
            ("run", "The dog sees a ball!", "Run, dog, run!", new(Place.Park), AsOne(Friend("🐶", -480, Pose.Point, 1.35f, -350).FacingRight(), Pic("⚽", 170, -230, 290))),
            ("hop", "The rabbit is happy!", "Hop, rabbit, hop!", new(Place.Meadow), Friend("rabbit", -230, Pose.Clap, 1.15f, -350).Feels(Feeling.Happy)),
            ("swim", "Splash! We are in the sea!", "Swim, swim, swim!", new(Place.Sea), AsOne(Friend("jun", -230, Pose.Cheer, 1.4f, -520).Wears(Clothes.Bathing).Floating(), Water(-170, "#3D9BE0"))),
            ("fly", "It has wings!", "Fly, little bird, fly!", new(Place.Mountains), Friend("owl", -230, Pose.Shoulders, 1.35f, -350)),
            ("climb", "Up, up, up we go!", "Climb, climb, climb!", new(Place.Jungle), Friend("panda", -230, Pose.PointUp, 1.25f, -350)),
            ("walk", "Don't run! The baby is asleep.", "We walk, and we are quiet.", new(Place.Bedroom, Mood.Night),
                AsOne(Friend("mei", -600, Pose.Hush, 1.25f, -350), Pic("👶🏻", 100, -100, 400).Floating(), Duvet(100, -250, 560, 210, "#FFC0D4"), Pic("💤", 330, 200, 170).Floating())),
        ];
        static List<Sprite?> Frames(string name) => [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"{name} {i}")];
        int[] order = [3, 0, 1, 4, 2, 5];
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
            problems = [.. order.Select(i => Ask($"{acts[i].Ask} Touch {Marked(acts[i].Word)}.", acts[i].Word))],
        };
        part.cardTransList = [.. Words.Select((w, i) =>
        {
            var card = CardNode(w.Text, 264, 264, 545 + i % 2 * 275, 290 - i / 2 * 270);
            card.Add(Group("outline", 0, 0, 264, 264,
                new Shape { Color = Color.Clear, Radius = 50, Border = 8, BorderColor = "#BFD9F2", Touchable = false }));
            return card;
        })];
        part.char_Anim = new CharAnim { anim_interval = .11f };
        var waits = WithEachQuestion(order.Select(i => acts[i].Waits));
        var actor = Later(Group("actor", -230, -10, 900, 900, new Picture { Touchable = false }, new Instead { of = waits }, part.char_Anim));
        return On(Place.Theatre, Scene(part, [WithEachQuestion(order.Select((i, n) => Landscape(acts[i].Where, 1.2f + n % 3 * .1f, 0, 90))), waits, actor, .. part.cardTransList]));
    }
}
