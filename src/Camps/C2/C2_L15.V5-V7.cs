/*
 * Holds three activities about weather and clothes, and the helpers they share with the rest of
 * the class. V5 and V7 each keep a table of days and derive cards, questions and window pictures
 * from it, so the order of its rows ties these lists together. One Picture serves both as the view
 * in the window and as the img of the part. V6 works with sentences to read instead, each with a
 * picture for the question and another for the answer. Round, Fox and the clothes constants dress
 * Fox for all of this.
 */
namespace Kestova.Camps;

// The weather is seen through windows, and everybody puts on what it needs.
public sealed partial class C2_L15
{
    /// <summary>Fox pulls one thing over the other, and gets rounder and rounder.</summary>
    static Node Round(Node fox, float round)
    {
        // Only the width grows, so 1.25f makes Fox a quarter wider and no taller. The whole scale
        // is replaced, so one set earlier on the node is lost.
        fox.Scale = new(round, 1);
        return fox;
    }

    /// <summary>
    /// Stands at x 0 because the caller moves him: AtHome sets x and keeps only the height given
    /// here.
    /// </summary>
    static Node Fox(Pose pose, Clothes clothes, Sprite? hat = null) => Friend("fox", 0, pose, 1.4f, -500, wears: hat).Wears(clothes);

    /// <summary>
    /// Each outfit contains the one before it, so Winter still has the shorts and boots on. Hats
    /// are no part of these flags; they go in as sprites.
    /// </summary>
    const Clothes Summer = Clothes.Shorts, Rain = Summer | Clothes.Boots, Winter = Rain | Clothes.Coat | Clothes.Scarf | Clothes.Gloves;

    /// <summary>A window as wide as the world, seen that much smaller.</summary>
    static Node Window(Picture view, float x, float y, float zoom) => AsOne(
        Group("glass", x, y, World.Width, World.Height, new Mask(), new Node("view") { Size = new(World.Width * 1.12f, World.Height * 1.12f), With = { view } }).Sized(zoom),
        Box(x, y, World.Width * zoom + 50, World.Height * zoom + 50, 46, Color.Clear).Edged(40, "#FFF6E6"),
        Plank(x, y - World.Height * zoom / 2 - 40, World.Width * zoom + 130, 46));

    // Whatever Pip sees outside comes in, and the cat sleeps on.
    public Node V5()
    {
        // The height at which the cat and the visitors stand, and from which the snowdrift is
        // placed. It belongs to the window at 130 with zoom .7f, so move them together.
        const float sill = -285;
        static Node Pip(Pose pose) => Friend("pip", 710, pose, 1.3f, -560);
        (string Weather, string Line, string Reply, Sprite Seen, Node Pip, Node ComesIn)[] days =
        [
            ("rainy", "I need my umbrella! What's the weather like?", "Yes! It's rainy. Come in, little frog!", Outside("rainy"), Pip(Pose.Point),
                Friend("🐾🐸", 90, Pose.Cheer, .85f, sill).Bobs(0, 90, .1f)),
            ("windy", "My kite can fly today! What's the weather like?", "Yes! It's windy. Fly, kite, fly!", Outside("windy"), Pip(Pose.PointUp),
                Pic("🎩", 60, 180, 260).Moves(710, 125, .1f, .8f)),
            ("sunny", "Let's go to the beach! What's the weather like?", "Yes! It's sunny. Let's play!", Outside("sunny"), Pip(Pose.Cheer),
                Friend("🦀", 60, Pose.Cheer, .8f, sill)),
            ("snowy", "Brrr! The garden is all white! What's the weather like?", "Yes! It's snowy. Hello, snowman!", "snowman at the window", Pip(Pose.Shrug).Feels(Feeling.Surprised),
                Pic("snowdrift", 60, sill + 60, 700)),
            ("cloudy", "No sun, and no rain! What's the weather like?", "Yes! It's cloudy. Is that a cloud, too?", Outside("cloudy"), Pip(Pose.UseATelescope),
                Friend("🐑", 60, Pose.Stand, .95f, sill)),
        ];
        // This one picture goes both into the window and into the part as img, so a sprite set
        // there shows behind the glass. It begins with the first day. The aspect is let go because
        // the outside pictures are square and the window is as wide as the world.
        var view = new Picture(days[0].Seen) { Touchable = false, KeepAspect = false };
        // Shares its centre and the .7f with the Window call below, less 30 each way to stay
        // inside the frame.
        var curtain = PicturedQuiz.Curtain(170, 130, World.Width * .7f - 30, World.Height * .7f - 30);
        // The lists all follow the order of days, with the rainbow as one more sprite after the
        // last day. The weather word is the key that joins a card, its node and its question, so
        // it must differ from row to row. Card nodes step down by 262: the first three stand at
        // 275, 13 and -249.
        var part = new C2_L15_V5
        {
            img = view,
            curtain = curtain,
            sprites = [.. days.Select(d => d.Seen), Outside("rainbow")],
            cards = [.. days.Select(d => new Card
            {
                _identifier = d.Weather,
                _sprite = PictureOf(d.Weather),
                _rightdescription = d.Reply,
                _rightaudio = Spoken(d.Reply),
            })],
            cardTransList = [.. days.Select((d, i) => CardNode(d.Weather, 250, 250, -790, 275 - i * 262))],
            problems = [.. days.Select(d => Ask(d.Line, d.Weather))],
        };
        // Zip pairs by position, which holds because cardTransList was made from days in the same
        // order.
        foreach (var (card, day) in part.cardTransList.Zip(days))
        {
            card["face"]["Image"].Fill(20);
            // Points to the very node that the scene below also takes from days. A second, freshly
            // made node here would not be the one on the stage.
            card["right"].Add(new ComesAlive { Does = Later(day.ComesIn), Stays = false });
        }
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            Flat("wall", 0, 125, 1960, 850, "#A9D6C4", 0),
            Window(view, 170, 130, .7f),
            curtain,
            Friend("🐈", -330, Pose.Sleep, .75f, sill),
            WithEachQuestion(days.Select(d => d.Pip)),
            .. days.Select(d => d.ComesIn),
            FewAtOnce.Of(part.cardTransList, atOnce: 3),
            .. part.cardTransList,
        ]);
    }

    /// <summary>Wide grey clouds from edge to edge.</summary>
    static Node GreySky() => AsOne([Box(0, 0, 2200, 1300, 0, "#7C889CA0", "#9AA5B690"), .. Enumerable.Range(0, 9).Select(i => Pic("☁️", -860 + i * 215, 300 + i * 37 % 3 * 60, 620).Lit("#EEF2F8"))]);

    // Each weather has a place of its own, and whatever is read goes too far for Fox.
    public Node V6()
    {
        // Hides the Fox of the class inside V6: this one stands at x -330 with his feet at
        // NearFeet, and may be widened through round.
        static Node Fox(Pose pose, Clothes clothes = Clothes.None, Sprite? hat = null, float round = 1) => Round(Friend("fox", -330, pose, 1.4f, NearFeet, wears: hat).Wears(clothes), round);
        // A method and not a variable, since the windy page wants the leaves twice, in the
        // question and in the answer, and each needs nodes of its own. The same goes for Tree.
        static Node Leaves() => AsOne(new Vector2[] { new(-560, 400), new(-30, 390), new(130, 130), new(-640, -160) }.Select(at => Pic("🍂", at.X, at.Y, 130).Bobs(60, 40, .3f).Bobs(60, 40, 1)));
        static Node Tree() => Pic("windy tree", -740, -60, 800).Floating().Wobbles(5, .3f).Wobbles(5, 1);
        // The word in brackets is the right answer and the list after it holds the two wrong ones,
        // so it must not occur there. The AsOne picture belongs to the question, and what follows
        // it to the answer, set in the place named before.
        return AskOnPages(Place.Hills, "fox",
            // He is indoors, and only what he says tells the weather.
            ToRead("I want to make a snowman. Is it [snowy]?", "sunny, rainy", "Brr! Who is the snowman now?", new(Place.Garden, Mood.Snow), 1.3f,
                AsOne(Landscape(Place.Bedroom, 1.3f, 0, 60), Fox(Pose.Think)),
                Fox(Pose.Shoulders, Winter, "🎩", 1.25f).Trembles(.2f), Pic("snowdrift", -330, -380, 1000)),
            ToRead("I can't see the sun! It's [cloudy].", "windy, sunny", "Hello? Sun? Where are you?", new(Place.Park), 1.3f, AsOne(GreySky(), Fox(Pose.Shrug)),
                GreySky(), Fox(Pose.UseATelescope).FacingRight()),
            ToRead("Look, the leaves can fly! It's [windy].", "cloudy, sunny", "Help! I can fly, too!", new(Place.Hills, Mood.Evening), 1.3f, AsOne(Tree(), Leaves(), Fox(Pose.PointUp)),
                Tree(), Leaves(), Friend("fox", -170, Pose.Fly, 1.25f, -230).Feels(Feeling.Scared), Pic("🧢", 230, 330, 220).Turned(-30)),
            ToRead("Frog wants a puddle. Is it [rainy]?", "snowy, windy", "Splash! Come in, Frog!", new(Place.Street, Mood.Rain), 1.3f, AsOne(Landscape(Place.LivingRoom, 1.3f, 0, 60), Friend("fox", -330, Pose.Think, 1.15f, NearFeet), Friend("🐾🐸", 190, Pose.Beg, .9f, NearFeet)),
                Pic("puddle", -180, -370, 1000), Friend("fox", -330, Pose.Jump, 1.1f, NearFeet).Wears(Rain).Bobs(0, 60, .1f), Friend("🐾🐸", 190, Pose.Jump, .9f, NearFeet), Pic("💦", -700, -200, 260)),
            ToRead("No more wet feet, please! Is it [sunny]?", "snowy, rainy", "Ahh! Now I'm warm.", new(Place.Beach), 1.3f, AsOne(Landscape(Place.Kitchen, 1.3f, 0, 60), Fox(Pose.Beg, Rain)),
                Pic("☀️", 150, 290, 430).Turns(60, 0, 4), Fox(Pose.Dance, Summer, "👒"), Friend("🦀", 200, Pose.Cheer, .7f, NearFeet)));
    }

    /// <summary>
    /// The first row is played as the tutorial, the other five as questions. Two rows may share a
    /// weather, as coat and gloves do, so here the garment is the key and not the weather.
    /// </summary>
    public Node V7()
    {
        (string Clothes, Sprite Picture, string Weather, string Line, string Reply)[] days =
        [
            ("coat", "🧥", "snowy", "It's cold. Put on your coat!", "A warm coat!"),
            ("boots", "👢", "rainy", "<by=fox>It's rainy, and my feet are wet!", "Yes, my boots!"),
            ("shorts", "🩳", "sunny", "<by=fox>It's hot, and I want to swim!", "Ahh, my shorts!"),
            ("cap", "🧢", "windy", "<by=fox>It's windy, and my head is cold!", "Yes, my cap!"),
            ("gloves", "🧤", "snowy", "<by=fox>Brrr! My hands are so cold!", "My warm gloves!"),
            ("umbrella", "☂️", "rainy", "It's rainy again. Open it, quick!", "My big umbrella!"),
        ];
        var weather = new Picture(Outside(days[0].Weather)) { Touchable = false, KeepAspect = false };
        // The problems skip the coat, which goes to WithTutorial at the end, while cards and
        // sprites keep all six rows. The part's owl is Fox here, and the same node is put into the
        // scene.
        var part = new C2_L15_V7
        {
            img = weather,
            sprites = [.. days.Select(d => (Sprite)Outside(d.Weather)), Outside("rainbow")],
            you_are_right = Spoken("You are right!"),
            cards = [.. days.Select(d => new Card { _identifier = d.Clothes, _sprite = d.Picture, _rightdescription = d.Reply, _rightaudio = Spoken(d.Reply, "fox") })],
            problems = [.. days.Skip(1).Select(d => Ask(d.Line, d.Clothes))],
            owl = Friend("fox", -665, Pose.Point, 1.17f, -440).FacingRight(),
        };
        // Gives each card one of four places, two across and two down. Hook 0 is at 350, 240 and
        // hook 3 at 710, -130. Gloves and umbrella get the places of coat and boots, so there must
        // be one entry for each row of days.
        int[] hooks = [0, 1, 2, 3, 0, 1];
        part.cardTransList = [.. days.Select((d, i) => CardNode(d.Clothes, 330, 330, 350 + hooks[i] % 2 * 360, hooks[i] / 2 % 2 == 0 ? 240 : -130))];
        // They hang in the wardrobe.
        foreach (var card in part.cardTransList) (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        // The strings for FewAtOnce hold row numbers of days, one string per row in the same
        // order: the first, for the coat, names gloves, cap and shorts. Reordering days means
        // rewriting them and hooks, and the last argument "coat" must remain the garment of row 0.
        return WithTutorial(Scene(part,
        [
            new Backdrop(Place.Bedroom, Mood.Evening),
            Window(weather, -420, 150, .5f),
            Panel("wardrobe", 530, 50, 790, 810, "#C98E5C", Panel("inside", 0, 0, 730, 750, "#FFEBCB"), Plank(0, 365, 730, 24), Plank(0, -5, 730, 24)).Wooden(),
            part.owl,
            // What else one wears in that weather lies beside it.
            FewAtOnce.Of(part.cardTransList, beside: ["4,3,2", "5,0,2", "3,5,1", "0,4,1", "0,3,1", "1,0,2"]),
            .. part.cardTransList,
        ]), days[0].Line, "coat");
    }
}
