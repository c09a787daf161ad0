/*
 * Builds two activities on the six action words: a circus where a missing word is read and chosen,
 * and a theatre where a word is touched and its artist performs. V6 gives each sentence one
 * picture for before the answer and further nodes for after it. V7 fills a C2_L09_V7 part with
 * frames, cards and questions, and then lays out the scene that the part works on. The table acts
 * follows the order of Words, while order decides how the questions come, for the texts and the
 * backdrops alike.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the circus a word calls an artist. In the theatre everybody waits for theirs.
public sealed partial class C2_L09
{
    /// <summary>
    /// The word in brackets is the answer, and the string after the sentence lists the wrong ones,
    /// so the answer must not stand there again. Each of the six words is the answer once.
    /// </summary>
    public Node V6()
    {
        // Two layers of one bath in the same place. Jun is listed between them, so the rim hides
        // his lower half and he seems to sit in the water. The picture before the answer already
        // holds tub, which is why the one after it takes a copy.
        Node tub = Near("long bath", -230, -230, 900), rim = Near("long bath front", -230, -230, 900);
        // A function and not a variable, so that the pictures before and after the answer each get
        // a cone of their own.
        static Node Spotlight() => Stretched("cone of light", -230, 60, 1000, 1150);
        return AskOnPages(Place.Circus, "rabbit",
            ToRead("Rabbit can't get past the elephant. She has to [hop]!", "run, fly", "Hop, hop! Over the elephant!",
                new(Place.Circus), 1.2f, AsOne(Friend("rabbit", -620, Pose.Stand, 1.15f, Foot), Friend("🐘", -60, Pose.Sit, 1.2f, Foot)),
                Friend("🐘", -130, Pose.Sit, 1.2f, Foot), Friend("rabbit", -560, Pose.Jump, .9f, -60).FacingRight().Moves(-130, 100, .1f, .4f).Moves(160, -330, .6f, .4f)),
            ToRead("The water is warm. Now Jun can [swim].", "walk, climb", "Splash! Now we are all wet.", new(Place.Circus), 1.4f, AsOne(Friend("jun", -640, Pose.Stand, 1.1f, Foot).Wears(Clothes.Bathing), tub),
                tub.Copy(), Friend("jun", -230, Pose.Swim, 1.15f, -250).Floating(), rim, Pic("💦", -700, 130, 300).Comes(.2f).Sounds("fx:splash", .2f),
                Pic("💦", 230, 130, 300).Floating().Comes(.5f), Oval(-230, -440, 1200, 130, "#8FD6FFD0", "#5AB4F0D0").Comes(.6f)),
            ToRead("Owl opens her wings. Can she [fly]?", "swim, hop", "Look up! Owl can fly!", new(Place.Circus, Mood.Night), 1.3f, AsOne(Spotlight(), Friend("owl", -330, Pose.Stand, 1.4f, Foot)),
                Spotlight(), Friend("owl", -330, Pose.Fly, 1.3f, -240).Moves(-560, -100, .1f, .6f).Moves(-130, -100, .8f, .8f), Friend("🐌", -330, Pose.Eyes, .7f, Foot)),
            ToRead("Panda wants to go up, up, up! He has to [climb].", "fly, run", "Bye-bye, Panda!", new(Place.Circus), 1.5f, Friend("panda", -330, Pose.PointUp, 1.35f, Foot),
                Friend("panda", -330, Pose.Climb, 1.35f, Foot).Moves(-330, -330, .1f, 1.2f)),
            ToRead("Shh! On the rope, Mei has to [walk].", "hop, climb", "Who is walking behind her?", new(Place.Circus, Mood.Night), 1.2f, AsOne(Spotlight(), Rope(), Friend("mei", -700, Pose.Stand, .95f, -150).Floating()),
                // Somebody walks behind her.
                Spotlight(), Rope(), Friend("mei", -560, Pose.Walk, .95f, -150).AtIt().FacingRight().Floating().Moves(-60, -150, .1f, 1.8f), Friend("🐌", -800, Pose.Stand, .5f, -150).FacingRight().Floating()),
            ToRead("There's the ball! Now the dog can [run].", "swim, walk", "He has got it! Good dog!", new(Place.Circus), 1.4f, Friend("🐶", -330, Pose.Stand, 1.35f, Foot),
                Friend("🐶", -640, Pose.Run, 1.3f, Foot).AtIt().FacingRight().Moves(60, Foot, .1f, .7f).Moves(-330, Foot, .9f, .6f), Pic("⚽", 130, -350, 190).Turns(-600, .1f, 1.2f)));

        // The cord ends at the x of the two posts, -890 and 430, and sags by 15 halfway, at -230.
        // Whoever walks on it stands at y -150, so rope and walkers have to be moved together.
        static Node Rope() => AsOne(Box(-890, -290, 40, 320, 14, "#E0705E", "#B8504A"), Box(430, -290, 40, 320, 14, "#E0705E", "#B8504A"), Cord("#FFF1C9", 16, new(-890, -140), new(-230, -155), new(430, -140)));
    }

    public Node V7()
    {
        // Three of them show how they go, each time somewhere else.
        (string Word, string Ask, string Line, Backdrop Where, Node There)[] acts =
        [
            ("run", "The dog sees a ball!", "Run, dog, run!", new(Place.Park), Pic("⚽", 800, -320, 230).Bobs(0, 130, .2f).Bobs(0, 130, 1)),
            ("hop", "The rabbit is happy!", "Hop, rabbit, hop!", new(Place.Meadow, Mood.Evening), Friend("🐾🐸", 800, Pose.Sit, .8f, -430)),
            ("swim", "Splash! We are in the sea!", "Swim, swim, swim!", new(Place.Beach), Pic("🐠", 800, -250, 250).Floating().Bobs(0, 160, .3f)),
            ("fly", "It has wings!", "Fly, little bird, fly!", new(Place.Mountains), Friend("🐦", 800, Pose.Fly, .8f, 60)),
            ("climb", "Up, up, up we go!", "Climb, climb, climb!", new(Place.Jungle), AsOne(Pic("🍌", 800, 250, 230).Floating().Wobbles(8, .3f).Wobbles(8, 1.2f))),
            ("walk", "Don't run! The baby is asleep.", "We walk, and we are quiet.", new(Place.Bedroom, Mood.Night), AsOne(Pic("👶🏻", 790, -190, 290).Floating(), Duvet(790, -320, 320, 170, "#FFC0D4"), Pic("💤", 840, 60, 170).Floating())),
        ];
        // The figure comes after the water and before the front wall, so the wall covers it from
        // below.
        static Node InAPool(Node who) => AsOne(Oval(0, -80, 560, 180, "#FFF6E6", "#F2C9A0"), Oval(0, -80, 500, 140, "#8FD6FF", "#3D9BE0"), who,
            Cut("M -280 0 Q -270 92 0 92 T 280 0 L 262 120 Q 250 190 0 190 T -262 120 Z", 10, "#FF8A7A", "#E0524A").At(0, -80),
            Stroke("M -270 70 Q -250 145 0 145 T 270 70", 24, "#FFF6E6").At(0, -80));
        // Six names counted from 0, such as "dog runs 0" to "dog runs 5". Each must name a sprite
        // that exists.
        static List<Sprite?> Frames(string name) => [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"{name} {i}")];
        // Indexes into acts, each used once: fly, run, hop, climb, swim, walk. Problems and
        // backdrops both read it, so a question always meets its own scenery.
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
        // Three columns at -630, -90 and 450. Cards 0 and 3 share a place, which works only
        // because FewAtOnce below is told to show three at a time.
        part.cardTransList = [.. Words.Select((w, i) => Group(w.Text, i % 3 * 540 - 630, -60, 510, 620, new Shape { Color = Color.Clear },
            Later("right", AsOne()), Named("outline", w.Text == "swim" ? InAPool(Pic(w.Picture, 0, 30, 540).Floating()) : AsOne(Pic(w.Picture, 0, 20, w.Text == "hop" ? 720 : 600))), WrongSign(200)))];
        // The same object goes into the part and into the actor's group, so the part can steer the
        // animation on the stage. Six frames at .11 make a round of .66.
        part.char_Anim = new CharAnim { anim_interval = .11f };
        Node all = Group("all", 0, 0, 0, 0, [FewAtOnce.Of(part.cardTransList, atOnce: 3), .. part.cardTransList]);
        // Stands in for the whole group of cards through Instead, and cannot be touched itself.
        var actor = Later(Group("actor", -60, -10, 900, 900, new Picture { Touchable = false }, new Instead { of = all }, part.char_Anim));
        // Here i picks the act and n counts the questions. The first question has i 3 and n 0, the
        // mountains at 1.2; the next two get 1.3 and 1.4, and then it starts again.
        return On(Place.Theatre, Scene(part, [WithEachQuestion(order.Select((i, n) => View(acts[i].Where, 1.2f + n % 3 * .1f, 0, 60, acts[i].There))), all, actor]));
    }
}
