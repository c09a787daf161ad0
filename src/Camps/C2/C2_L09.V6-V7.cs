/*
 * Builds two games around the lesson's six verbs. V6 gives AskOnPages sentences with a gap, each
 * with a picture for before the answer and pieces for after it. V7 fills the fields of a C2_L09_V7
 * with cards, questions and animation frames, and then lays out background, cards and actor as one
 * scene. What V7 changes from question to question comes from several lists that run side by side,
 * so their order has to agree.
 */
namespace Kestova.Camps;

// In the circus a word calls an artist. In the theatre everybody waits for theirs.
public sealed partial class C2_L09
{
    public Node V6()
    {
        // Both halves share position and size, so that rim fits exactly over tub. Jun is listed
        // between them and so sits in the water, with the front edge before him.
        Node tub = Near("long bath", -230, -230, 900), rim = Near("long bath front", -230, -230, 900);
        // A function and not a variable, because the light stands in the picture before and in the
        // one after, and each needs a node of its own.
        static Node Spotlight() => Stretched("cone of light", -230, 60, 1000, 1150);
        // The word in brackets is the answer, and the next string holds the two wrong words beside
        // it. Then come the line for afterwards, the backdrop, the zoom, one node for before and
        // any number for after. That is why a first picture of several pieces is wrapped in AsOne.
        // The tub is used in both pictures, so the second takes tub.Copy().
        return AskOnPages(Place.Circus, "rabbit",
            ToRead("Up and over the elephant! I have to [hop]!", "run, swim", "Hop, hop! Over the elephant!",
                new(Place.Circus), 1.2f, AsOne(Friend("rabbit", -620, Pose.Stand, 1.15f, NearFeet), Friend("🐘", -60, Pose.Sit, 1.2f, NearFeet)),
                Friend("🐘", -130, Pose.Sit, 1.2f, NearFeet), Friend("rabbit", -560, Pose.Jump, .9f, -60).FacingRight().Moves(-130, 100, .1f, .4f).Moves(160, -330, .6f, .4f)),
            ToRead("The water is warm. Now Jun can [swim].", "walk, climb", "Splash! Now we are all wet.", new(Place.Circus), 1.4f, AsOne(Friend("jun", -640, Pose.Stand, 1.1f, NearFeet).Wears(Clothes.Bathing), tub),
                tub.Copy(), Friend("jun", -230, Pose.Swim, 1.15f, -250), rim, Pic("💦", -700, 130, 300).Comes(.2f).Sounds("fx:splash", .2f),
                Pic("💦", 230, 130, 300).Comes(.5f), Oval(-230, -440, 1200, 130, "#8FD6FFD0", "#5AB4F0D0").Comes(.6f)),
            ToRead("Owl is opening her wings. Can she [fly]?", "swim, hop", "Look up! Owl can fly!", new(Place.Circus, Mood.Night), 1.3f, AsOne(Spotlight(), Friend("🦉", -330, Pose.Jump, 1.2f, -510)),
                Spotlight(), Friend("🦉", -330, Pose.Jump, 1.15f, -240).Moves(-560, -170, .1f, .6f).Moves(-130, -170, .8f, .8f), Friend("🐌", -330, Pose.Eyes, .7f, NearFeet)),
            ToRead("Panda wants to go up the ladder! He has to [climb].", "fly, run", "Bye-bye, Panda!", new(Place.Circus), 1.5f, AsOne(Pic("scenery/ladder", -330, -37, 1100).Floating(), Friend("panda", -690, Pose.PointUp, 1.15f, NearFeet)),
                Climbs("panda", -330, -400, 1.1f, 90)),
            ToRead("Shh! On the rope, Mei has to [walk].", "hop, climb", "Who is walking behind her?", new(Place.Circus, Mood.Night), 1.2f, AsOne(Spotlight(), Rope(), Friend("mei", -700, Pose.Stand, .95f, -150).Floating()),
                // Somebody walks behind her.
                Spotlight(), Rope(), Friend("mei", -560, Pose.Walk, .95f, -150).AtIt().FacingRight().Floating().Moves(-60, -150, .1f, 1.8f), Friend("🐌", -800, Pose.Stand, .5f, -150).FacingRight().Floating()),
            ToRead("The ball is so fast! The dog has to [run].", "swim, walk", "He's got it! Good dog!", new(Place.Circus), 1.4f, AsOne(Friend("🐶", -560, Pose.Stand, 1.35f, NearFeet), Pic("⚽", -160, -330, 190).Moves(320, -330, .3f, 2.5f).Turns(-700, .3f, 2.5f)),
                Friend("🐶", -640, Pose.Run, 1.3f, NearFeet).AtIt().FacingRight().Moves(60, NearFeet, .1f, .7f).Moves(-330, NearFeet, .9f, .6f), Pic("⚽", 130, -350, 190).Turns(-600, .1f, 1.2f)));

        // The cord hangs between the tops of two posts and dips by 15 at -230, halfway between
        // -890 and 430. Mei and the snail are set at -150 to match it, so rope and walkers have to
        // be moved together.
        static Node Rope() => AsOne(Box(-890, -290, 40, 320, 14, "#E0705E", "#B8504A"), Box(430, -290, 40, 320, 14, "#E0705E", "#B8504A"), Cord("#FFF1C9", 16, new(-890, -140), new(-230, -155), new(430, -140)));
    }

    /// <summary>
    /// The acts stand in the order of Words, run to walk, because the cards are made by pairing the
    /// two lists by position. A new word needs its act at the same index, and a place in order and
    /// in places as well.
    /// </summary>
    public Node V7()
    {
        // Three of them go their ways, each time somewhere else. What belongs there comes along with the right one.
        (string Word, string Does, string Ask, string Line, Node Where, Node Along)[] acts =
        [
            ("run", "running", "Catch the ball!", "Run, dog, run!", View(Place.Park, 1.3f, 0, 60, Pic("⚽", 820, -330, 230).Bobs(0, 130, .2f).Bobs(0, 130, 1)),
                AsOne(Pic("💨", -520, -230, 300).Mirrored(), Friend("🐌", 560, Pose.Cheer, .8f, -370))),
            ("hop", "hopping", "Up and down, up and down!", "Hop, rabbit, hop!", View(Place.Meadow, Mood.Evening, 1.4f, 0, 60, Pic("tufts", 600, -400, 900)),
                AsOne(Hops(Friend("🐾🐸", -540, Pose.Sit, .65f, -370), 3), Hops(Friend("🐾🐸", 580, Pose.Sit, .65f, -370), 3, 230))),
            ("swim", "swimming", "Splash! We are in the sea!", "Swim, swim, swim!", View(Place.Beach, 1.9f, -200, 160).Bare(),
                AsOne(Pic("🐟", -600, -130, 230).Mirrored().Bobs(0, 200, .6f), Pic("🐠", 600, -60, 260).Bobs(0, 200, .2f).Bobs(0, 200, 1.1f))),
            ("fly", "flying", "<by=fox>She has wings!", "<by=fox>Fly, owl, fly!", View(Place.Mountains, 1.4f, 0, -60, Near("cloud", 830, -330, 620)),
                AsOne(Friend("🐦", -620, Pose.Fly, .8f, -100).FacingRight().Bobs(0, 90, .2f, .5f), Friend("red bird", 640, Pose.Fly, .8f, 60).Bobs(0, 90, .5f, .5f))),
            ("climb", "climbing", "Up, up, up we go!", "Climb, climb, climb!", View(Place.Jungle, 1.3f, 0, 60, Near("palm leaves", -800, 400, 700)),
                AsOne(Pic("🍌", 330, 330, 260).Moves(330, -330, .5f, .5f), Friend("🐒", 640, Pose.Cheer, 1, -370))),
            ("walk", "walking", "Don't run! The baby is asleep.", "Walk, walk, walk! Shh!", View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Friend("👶🏻", 715, Pose.SleepInBed, .75f, -400), Friend("mouse", 870, Pose.Hush, .42f, -235)).Bare(),
                Friend("🐌", -560, Pose.Stand, .9f, -370).FacingRight().Moves(-480, -370, .2f, 2)),
        ];
        // The water is 50 narrower than the grass, which leaves a bank of 25 on either side. Goes
        // uses it wherever Jun swims outside the bedroom and the beach.
        static Node Lake(Node who) => AsOne(Oval(20, -290, 640, 140, "#A6E27F", "#6DBB4C"), Oval(20, -287, 590, 108, "#8FD6FF", "#3D9BE0"), who);
        // In the sea, in a lake, or at home in a bowl; on the ground, up a ladder and in the sky.
        Node Goes(string word, Place where) => word switch
        {
            "run" => Hops(Pic(Words[0].Picture, 0, -90, 570), 6, 30),
            "hop" => AsOne(Oval(0, -300, 320, 46, Color.Ink.Fade(.3f)), Hops(Pic("in the air/rabbit", 0, 0, 760).Floating(), 6, 110)),
            "swim" when where == Place.Bedroom => AsOne(Box(0, -290, 330, 170, 20, "#E0A56E", "#B87A48"), Pic("goldfish-bowl", 0, -20, 400)),
            "swim" when where == Place.Beach => Friend("jun", 20, Pose.Swim, .9f, -130).AtIt(),
            "swim" => Lake(Friend("jun", 30, Pose.Swim, .75f, -310).AtIt()),
            "fly" => Friend("🦉", 0, Pose.Jump, 1, -80).AtIt().Bobs(0, 60, .2f, .5f).Bobs(0, 60, 1.3f, .5f),
            "climb" => AsOne(where == Place.Bedroom ? null : Pic("scenery/oak", 30, 160, 1150).Floating(), Climbs("panda", 0, -210, .8f, 60)),
            _ => Friend("mei", 0, Pose.Walk, 1.05f, -340).AtIt(),
        };
        // Gives six names numbered from 0, so "dog runs" becomes "dog runs 0" to "dog runs 5".
        // Sprites with these names have to exist.
        static List<Sprite?> Frames(string name) => [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"{name} {i}")];
        // The questions in the order they are asked, as indexes into acts: 3 comes first, so the
        // game opens with "fly", then "run" and "hop".
        int[] order = [3, 0, 1, 4, 2, 5];
        // The place of each question, in the order of order and not of acts: places[0] is
        // Mountains because acts[3] is set there. If one list is changed alone, the cards show
        // figures for the wrong background, such as a lake at the beach.
        Place[] places = [Place.Mountains, Place.Park, Place.Meadow, Place.Jungle, Place.Beach, Place.Bedroom];
        // Cards follow Words, while problems follow order. What ties them together is the word:
        // the answer of a question, such as "fly", has to equal the _identifier of a card and the
        // name of its group.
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
            problems = [.. order.Select(i => Ask($"{acts[i].Ask} Who's {Marked(acts[i].Does)}?", acts[i].Word))],
        };
        // Three columns, at -660, -150 and 360, for six cards: "run" and "fly" have the same spot
        // and would overlap if both were up. Inside a card the figure changes with each question,
        // so "swim" is a bowl in the bedroom and Jun in the sea at the beach.
        part.cardTransList = [.. Words.Select((w, i) => Group(w.Text, i % 3 * 510 - 660, -60, 490, 620, new Shape { Color = Color.Clear },
            Later("right", AsOne()), Named("outline", WithEachQuestion(places.Select(place => Goes(w.Text, place)))), WrongSign(200)))];
        part.char_Anim = new CharAnim { anim_interval = .11f };
        // The cards sit in one group so that the actor can name them as a whole, and FewAtOnce
        // gets the same list to keep three of them up.
        Node all = Group("all", 0, 0, 0, 0, [FewAtOnce.Of(part.cardTransList, atOnce: 3), .. part.cardTransList]);
        // Instead points at the group of cards, so all has to be built first. The pieces from
        // Along follow order too, as they belong to the question and not to a card.
        var actor = Later(Group("actor", -60, -10, 900, 900, new Picture { Touchable = false }, new Instead { of = all }, part.char_Anim, WithEachQuestion(order.Select(i => acts[i].Along))));
        // The backgrounds come first and the actor last, so that the cards stand before the place
        // and the actor before both.
        return On(Place.Theatre, Scene(part, [WithEachQuestion(order.Select(i => acts[i].Where)), all, actor]));
    }
}
