/*
 * Builds the eight pages of a weather lesson, one V method to a page, out of small helpers that
 * each return a finished picture. V1, V2 and V3 tell a story, while V4 to V8 ask the child for the
 * right weather, word or piece of clothing. Where a script steers the page, the method makes that
 * script's part first, fills its lists, and then puts the same nodes into the scene, so the part
 * and the screen share them. Names such as "sunny" tie questions, cards, sprites and stops
 * together and must be spelled alike everywhere. Times within a page are seconds counted from its
 * beginning.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>What's the weather? Fox has something to wear for all of it.</summary>
public sealed class C2_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's the weather?", "🌦️");

    /// <summary>
    /// Eight entries, as many as there are V methods and in their order: the fourth is Mountains,
    /// where V4 plays, and the seventh is Bedroom, where V7 does.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.LivingRoom,
        Place.Desert,
        Place.Mountains,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Bedroom,
        Place.Snow,
    ];

    public override string[] Hosts => ["pip", "fox", "mouse", "owl"];

    /// <summary>
    /// The order counts. V6 takes the first five and gives the hat of snow to index 4, so "snowy"
    /// has to stay there, with "hot" and "cold" behind it. V5 finds its pictures here by Text, and
    /// First throws when a weather has no entry.
    /// </summary>
    static readonly Word[] words =
    [
        new("sunny", "☀️", "It's sunny.", ""),
        new("rainy", "🌧️", "It's rainy.", ""),
        new("windy", "tree in the wind", "It's windy.", ""),
        new("cloudy", "grey sky", "It's cloudy.", ""),
        new("snowy", "house in the snow", "It's snowy.", ""),
        new("hot", "hot fox", "It's hot!", ""),
        new("cold", "cold fox", "It's cold!", ""),
    ];

    /// <summary>
    /// The speaker goes on the page itself and not on a piece in it, because C2_L15_V1 takes the
    /// scene's child at the line's index and asks that very node for its Speaker.
    /// </summary>
    static Node Heard(Clip sound, Backdrop weather, params IEnumerable<IPiece?> with)
    {
        var page = Page(weather, with);
        page.Add(new Speaker { Clip = sound, Volume = .8f });
        return page;
    }

    /// <summary>
    /// Flight and spin share the same start and the same 2.6 seconds, so they end together.
    /// Blown("🍃", 140, .4f) goes from (-1060, 140) to (1100, 230) and is across at 3.0.
    /// </summary>
    static Node Blown(Sprite thing, float y, float at) => Pic(thing, -1060, y, 140).Moves(1100, y + 90, at, 2.6f).Turns(-500, at, 2.6f);

    /// <summary>
    /// The drop comes just as it begins to fall, so it never hangs in the air, and it leaves when
    /// the fall is over: Drips(-90, .6f) is there from .6 to 1.4.
    /// </summary>
    static Node Drips(float x, float at) => Oval(x, 60, 26, 40, "#8CCBFF", "#3D9BFF").Comes(at).Moves(x, -330, at, .8f).Leaves(at + .8f);

    // Hop, hop: the sand burns.
    static Node Hopping(Node pip) => Enumerable.Range(0, 12).Aggregate(pip, (p, i) => p.Bobs(i % 2 == 0 ? -40 : 40, 90, .4f + i * .5f, .22f));

    /// <summary>
    /// Lines and pages are paired by index alone: the script speaks line n and then plays the sound
    /// of child n. A line added, dropped or moved here needs the same done to its page in the scene
    /// below.
    /// </summary>
    public Node V1()
    {
        var part = new C2_L15_V1();
        Tell(part,
            "What's the weather? It's sunny!",
            "Now it's cloudy.",
            "It's rainy! Where is my umbrella?",
            "It's windy! Hold on to your hat!",
            "Look! It's snowy!",
            "Brrr! It's cold.",
            "And here? Oh, it's hot!");
        // Things that change hands are timed in pairs. In the wind Pip's hat gives way to a bow at
        // 2.6, and at that moment a loose hat appears above her and flies off; change one time and
        // there are two hats or none. The clouds start far out, at -1100 or 1150 and the like, and
        // drift in during the first second or so.
        return Scene(part,
            Heard("fx:birds", new(Place.Hills),
                Big("☀️", 420, 270, 330),
                Friend("pip", -420, Pose.Dance, 1.1f),
                Big("🌷", 120, -270, 170),
                Big("🌷", 640, -280, 150)),
            Heard("fx:wind", new(Place.Hills),
                Big("☁️", -1100, 310, 330).Moves(-560, 310, 0, 1),
                Big("☁️", -900, 270, 440).Moves(0, 270, 0, 1.2f),
                Big("☁️", 1150, 320, 400).Moves(560, 320, 0, 1),
                Big("☁️", 1350, 390, 420).Moves(860, 400, 0, 1),
                Big("☁️", 1150, 230, 360).Moves(300, 230, 0, 1.2f),
                Big("☁️", -1250, 400, 460).Moves(-860, 400, 0, 1),
                Friend("pip", -420, Pose.PointUp, 1.1f)),
            Heard("fx:rain", new(Place.Hills, Mood.Rain),
                Big("🌧️", 420, 290, 400),
                Friend("pip", -420, Pose.Head, 1.1f).Feels(Feeling.Surprised).Does(Pose.Cheer, 2.4f).Wears("☂️", 2.4f).Feels(Feeling.Happy, 2.4f),
                Pic("puddle", 420, -270, 330),
                Big("🐸", 420, -190, 210).Bobs(0, 150, 1).Bobs(0, 150, 2.4f).Bobs(0, 150, 3.8f)),
            Heard("fx:wind", new(Place.Hills),
                Pic("tree in the wind", 560, -100, 560).Wobbles(5, .6f, .5f).Wobbles(5, 2.4f, .5f),
                Blown("🍃", 140, .4f),
                Blown("🍂", 0, 1),
                Blown("🍃", -90, 2.4f),
                Friend("pip", -250, Pose.Head, 1.1f, wears: "🎩").Wears("🎀", 2.6f).Feels(Feeling.Surprised, 2.6f),
                Pic("🎩", -250, 330, 190).Appears(2.6f).Moves(1100, 420, 2.6f, 1.8f).Turns(-400, 2.6f, 1.8f)),
            Heard("tune@bell:E5:0.25 E5:0.25 E5:0.5 E5:0.25 E5:0.25 E5:0.5 E5:0.25 G5:0.25 C5:0.35 D5:0.15 E5:1", new(Place.Snow, Mood.Snow),
                Friend("pip", -420, Pose.Throw, 1.1f, holds: "🏐"),
                Big("⛄", 380, -110, 460)),
            Heard("tune@xylophone:A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 -:0.3 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07",
                new(Place.Snow, Mood.Snow | Mood.Evening),
                Friend("pip", 0, Pose.Shoulders, 1.35f).Feels(Feeling.Scared).Wears(Clothes.Scarf).Trembles(.3f).Trembles(1.6f).Trembles(3),
                Pic("🧊", 470, -230, 260),
                Pic("🧊", -500, -250, 210)),
            Heard("fx:birds", new(Place.Desert),
                Big("☀️", 640, 300, 340),
                Hopping(Friend("pip", 0, Pose.Run, 1.2f).Feels(Feeling.Tired)),
                Drips(-90, .6f),
                Drips(110, 1.3f),
                Drips(-50, 2.2f),
                Drips(80, 3)));
    }

    /// <summary>A large window with some weather behind it.</summary>
    static Node Window(float x, float y, float width, float height, Sprite view) => Panel("window", x, y, width, height, Color.White,
        Group("view", 0, 0, width - 56, height - 56, new Mask { Radius = 30 }, Pic(view, 0, 0, (width - 56) * 1.1f)),
        Group("bar", 0, 0, 18, height - 40, new Shape()));

    /// <summary>Fox pulls one thing over the other, and gets rounder and rounder.</summary>
    static Node Round(Node fox, float round)
    {
        // Only the width is scaled, so 1.3 makes Fox 30 percent wider and no taller. The node
        // passed in is itself changed and handed back, which lets the call stand inside a longer
        // chain.
        fox.Scale = new(round, 1);
        return fox;
    }

    // Over the room's own window, which knows only sunny days.
    static Node AtHome(Sprite view, Node fox) => Page(Place.LivingRoom, Window(-470, 150, 760, 560, view), fox);

    /// <summary>
    /// These are the clothes Fox has on when the page opens. What he puts on during it is chained
    /// on by the caller with a time, as in Wears(Rain, 1.8f).
    /// </summary>
    static Node Fox(Pose pose, Clothes clothes, Sprite? hat = null) => Friend("fox", 300, pose, 1.15f, wears: hat).Wears(clothes);

    /// <summary>
    /// Each set holds the one before: Rain is shorts and boots, Winter is those two with coat,
    /// scarf and gloves. So Fox only gains clothes from page to page, and the joke of V2 hangs on
    /// that.
    /// </summary>
    const Clothes Summer = Clothes.Shorts, Rain = Summer | Clothes.Boots, Winter = Rain | Clothes.Coat | Clothes.Scarf | Clothes.Gloves;

    /// <summary>
    /// Each page opens with what Fox wore at the end of the last: shorts at 3.4 on the first, so
    /// Summer opens the second, and so on up to Winter and the cap. His width grows along with it,
    /// 1.05, 1.12, 1.3 and at last 1.4. On the beach a group without size carries him, so that
    /// rolling turns the group and not his own stretched node; -720 is two whole turns, which
    /// leaves him upright at 2.6.
    /// </summary>
    public Node V2() => Story(
        ([("fox", "Good morning! What's the weather? It's sunny!"), ("fox", "I put on my shorts.")],
            AtHome("sunny view", Fox(Pose.Point, Clothes.None).Wears(Summer, 3.4f).Does(Pose.Cheer, 3.4f))),
        ([("fox surprised", "Oh! Now it's rainy. I put on my boots.")],
            AtHome("rainy view", Round(Fox(Pose.Toes, Summer).Wears(Rain, 1.8f).Does(Pose.Point, 2.4f), 1.05f))),
        ([("fox", "And now it's windy! My cap, quick!")],
            AtHome("windy view", Round(Fox(Pose.Point, Rain).Wears("🧢", 1.8f).Does(Pose.Head, 1.8f), 1.12f))),
        ([("fox surprised", "It's snowy! Where is my coat?")],
            AtHome("snowy view", Round(Fox(Pose.Head, Rain, "🧢").Wears(Winter, 1.8f).Does(Pose.Shoulders, 1.8f), 1.3f))),
        ([("pip", "Hello, Fox! It's sunny again. Let's swim!"), ("fox tired", "Oh no! I'm so hot!")],
            Page(Place.Beach,
                Big("☀️", 560, 330, 260),
                Friend("pip", 470, Pose.Wave, 1.1f).Does(Pose.Clap, 3),
                // He is a ball by now.
                Group("ball", -1250, -15, 0, 0, Round(Friend("fox", 0, Pose.Wave, 1.05f, -320, wears: "🧢").Wears(Winter), 1.4f))
                    .Moves(-160, -15, .2f, 2.4f)
                    .Turns(-720, .2f, 2.4f)
                    .Sounds("fx:roll", .2f),
                Oval(-330, 160, 34, 52, "#8CCBFF", "#3D9BFF").Comes(3.4f).Moves(-350, -320, 3.6f, .8f),
                Oval(20, 190, 34, 52, "#8CCBFF", "#3D9BFF").Comes(3.8f).Moves(40, -320, 4, .8f))));

    /// <summary>
    /// The caller stands at x 0, since C2_L10.Call gets each of the two as a picture with a place
    /// of its own.
    /// </summary>
    static Node Calls(string who, Pose pose = Pose.Phone) => Friend(who, 0, pose, 1.2f);

    /// <summary>
    /// Called anew for every page, because V3 goes on to change what it gets, with another feeling
    /// or a run, and that must not show on the other pages.
    /// </summary>
    static Node InTheSun() => Calls("🐵").With(Pic("☀️", 290, 330, 230));

    /// <summary>
    /// Monkey stays in the jungle and Rabbit in the snow for four pages, and both run off at 3.4 on
    /// the fourth. At the airport they cross: Monkey walks from -1200 to 170, Rabbit from 1200 to
    /// -230. At 2.6 the pose changes from carrying to waving, and two suitcases come at 390 and
    /// -460, beside them, as if just put down.
    /// </summary>
    public Node V3() => Story(
        ([("🐵", "Hello, Rabbit! This is Monkey. What's the weather?"), ("rabbit", "It's snowy, and it's very cold! Brrr!")],
            C2_L10.Call(InTheSun(), Place.Jungle, Calls("rabbit").Wears(Clothes.Scarf).Trembles(3).Trembles(4.5f), Place.Snow)),
        ([("rabbit", "And you? What's the weather?"), ("🐵", "It's sunny and hot!")],
            C2_L10.Call(InTheSun().Feels(Feeling.Tired), Place.Jungle, Calls("rabbit").Wears(Clothes.Scarf), Place.Snow)),
        ([("rabbit", "Do you like snowy days?"), ("🐵 sad", "Yes, I do! But there's no snow here.")],
            C2_L10.Call(InTheSun().Feels(Feeling.Sad), Place.Jungle, Calls("rabbit").Wears(Clothes.Scarf), Place.Snow)),
        ([("rabbit", "And I like the sun! I have an idea …"), ("🐵", "Me, too! Goodbye!")],
            C2_L10.Call(InTheSun().Does(Pose.Run, 3.4f), Place.Jungle, Calls("rabbit").Wears(Clothes.Scarf).Does(Pose.Run, 3.4f), Place.Snow)),
        ([("🐵", "Hooray! I love the snow!"), ("rabbit", "Mmm! I love the sun!")],
            Page(Place.Airport,
                Friend("🐵", -1200, Pose.Carry, 1.15f, holds: "🧳").Wears(Clothes.Scarf).Walks(170).Does(Pose.Wave, 2.6f),
                Friend("rabbit", 1200, Pose.Carry, 1.25f, holds: "🧳", wears: "👒").Walks(-230).Does(Pose.Wave, 2.6f),
                Pic("🧳", 390, -260, 190).Comes(2.6f),
                Pic("🧳", -460, -260, 190).Comes(2.6f))));

    // Five hills, each with its own weather. A bird flies from one to the next, and the child shows it the way.
    public Node V4()
    {
        // Five strips of 384 make 1920. Strip i stands at (i - 2) * 384, so they lie at -768,
        // -384, 0, 384 and 768.
        const float width = 384;
        (string Weather, string Line, Node[] Things, Node Does)[] hills =
        [
            ("sunny", "Fly, little bird! Where is it sunny?", [Pic("☀️", 0, 250, 230), Pic("🌵", 110, -170, 140)], Pic("⛱️", 40, 10, 290)),
            ("windy", "Where is it windy?", [Pic("tree in the wind", 20, 110, 350), Pic("🍂", 120, 330, 90)], Pic("branch", 0, -140, 260)),
            ("snowy", "Where is it snowy?",
                [Pic("☁️", 0, 270, 310), .. Weather.Flakes(340, 190), Pic("⛄", 95, -95, 190)],
                Pic("woolly-hat", -30, 95, 130)),
            ("rainy", "Where is it rainy?", [Pic("☁️", 0, 270, 330), .. Weather.Rain(340, 180)], Pic("☂️", 0, 90, 270)),
            ("cloudy", "It's not rainy and not sunny. Where is it cloudy?",
                [Pic("☁️", -80, 310, 260), Pic("☁️", 90, 230, 270), Pic("☁️", -60, 130, 240)],
                Pic("🔭", -110, -70, 150)),
        ];
        // The order of the questions, as indexes into hills: sunny, rainy, windy, cloudy, snowy.
        // The next hill is always at least two strips away, so the bird has some way to fly each
        // time.
        int[] order = [0, 3, 1, 4, 2];
        // The part has to exist before the stops, which hand their taps to its onCardBtnClick. The
        // answer of each question is the weather's name, and the stop for that hill bears the same
        // name.
        var part = new IntroWay { problems = [.. order.Select(i => Ask(hills[i].Line, hills[i].Weather))], roll = Pic("🐦", -830, 390, 180) };
        // The bird is placed by the middle of its lower edge, so it is its feet that come to a
        // given point.
        part.roll.Pivot = new(.5f, 0);
        // A stop is an unseen area over a whole strip, yet its position is the landing place at
        // -155. The pivot, set below, makes up for that: it lies 155 under the middle, so the
        // middle of the area is at -155 + 155 = 0. The two numbers must change together. The
        // "right" child stays back until it is wanted.
        Node[] stops = [.. hills.Select((hill, i) =>
        {
            var stop = Group(hill.Weather, (i - 2) * width, -155, width, World.Height,
                new Shape { Color = Color.Clear },
                Later("right", Group("right", 0, 0, 0, 0, hill.Does.Comes(1))),
                WrongSign(220)).Calls(part.onCardBtnClick);
            // The bird lands on the hill.
            stop.Pivot = new(.5f, .5f - 155 / World.Height);
            return stop;
        })];
        // Later pieces lie over earlier ones: first the lands, then the clear stops that take the
        // taps, and the bird on top.
        return On(Place.Mountains, Scene(part,
        [
            .. hills.Select((hill, i) => Weather.Land(hill.Weather, (i - 2) * width, width, World.Height, hill.Things)),
            .. stops,
            part.roll,
        ]));
    }

    /// <summary>
    /// The cards stand in the order of days, the questions come in the order of seen, and Day is an
    /// index into days. The first question has Day 1, so its answer is "rainy".
    /// </summary>
    public Node V5()
    {
        (string Weather, string Reply)[] days =
        [
            ("sunny", "Yes! It's sunny. Let's play!"),
            ("rainy", "Yes! It's rainy. Drip, drop!"),
            ("windy", "Yes! It's windy. Fly, kite, fly!"),
            ("snowy", "Yes! It's snowy. Hello, snowman!"),
            ("cloudy", "Yes! It's cloudy."),
        ];
        (int Day, string Line)[] seen =
        [
            (1, "Look out of the window! What's the weather?"),
            (2, "My kite can fly today! What's the weather?"),
            (0, "And now? Let's go to the beach!"),
            (3, "Who is that at the window? It's white!"),
            (4, "I can't see the sun. What's the weather?"),
        ];
        // It opens on the rainy view because the first entry of seen is the rainy day; change that
        // entry and this has to follow, as does the window's own view below.
        var view = new Picture("rainy view") { Touchable = false };
        // Sprites and problems both run through seen, so the n-th sprite is the weather of the
        // n-th question, with the rainbow left over after the last. Cards and their nodes both run
        // through days and match by index too. The cards are centred on 195 like the window, at
        // -329, -67, 195, 457 and 719, with 27 between them.
        var part = new C2_L15_V5
        {
            img = view,
            sprites = [.. seen.Select(s => (Sprite)$"{days[s.Day].Weather} view"), "rainbow view"],
            cards = [.. days.Select(d => new Card
            {
                _identifier = d.Weather,
                _sprite = words.First(w => w.Text == d.Weather).Picture,
                _rightdescription = d.Reply,
                _rightaudio = Spoken(d.Reply),
            })],
            cardTransList = [.. days.Select((d, i) => CardNode(d.Weather, 235, 235, 195 + (i - 2) * 262, -215))],
            problems = [.. seen.Select(s => Ask(s.Line, days[s.Day].Weather))],
        };
        var window = Window(195, 195, 860, 540, "rainy view");
        // The picture the part changes is laid over the window's fixed one, inside the group with
        // the mask, so the round corners hold. 885 square just covers what lies beneath: (860 -
        // 56) * 1.1 is 884.4.
        window["view"].Add(new Node("seen") { Size = new(885, 885), With = { view } });
        // Window draws a bar down the middle; without it the changing view is seen whole.
        window["bar"].Hide();
        // The card nodes are the very ones the part holds, so what it does to its list is seen on
        // the screen.
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            // Only one window is looked out of.
            Panel("picture", -590, 238, 450, 356, "#C98E5C", Panel("canvas", 0, 0, 396, 302, "#FFF1C9"), Pic(Doing("fox", Pose.Dance), 70, 0, 290)),
            window,
            Host(),
            .. part.cardTransList,
        ]);
    }

    /// <summary>
    /// Multiplying by .618 and keeping the fraction scatters the pieces evenly with no chance in
    /// it, so they fall alike each time: x is -95 for i = 0, about 22 for 1 and about -50 for 2.
    /// Each starts .12 after the one before and takes one second, so the ninth is gone at 1.96.
    /// With right above zero the piece is blown sideways and ends at y 60 instead of falling to
    /// -330.
    /// </summary>
    static Node Falling(Sprite thing, int i, float right = 0) => Pic(thing, (i * .618f % 1 - .5f) * 190, -40, 64)
        .Comes(i * .12f)
        .Moves((i * .618f % 1 - .5f) * 190 + right, right > 0 ? 60 : -330, i * .12f, 1)
        .Leaves(1 + i * .12f);

    // What each picture does when its word has arrived.
    static Node Alive(string weather) => Group("alive", 0, 0, 0, 0, weather switch
    {
        "sunny" => [Pic("☀️", 0, 0, 176).Turns(180, 0, 1.6f).Grows(1.7f, 0, .7f).Grows(1, .8f, .7f)],
        "rainy" => Enumerable.Range(0, 9).Select(i => Falling("💧", i)),
        "windy" => Enumerable.Range(0, 8).Select(i => Falling("🍃", i, 420)),
        "cloudy" => [Pic("☁️", 0, 0, 176).Bobs(-150, 30, 0, .8f), Pic("☁️", 0, 0, 176).Bobs(150, -20, 0, .8f)],
        _ => Enumerable.Range(0, 9).Select(i => Falling("❄️", i)),
    });

    // Words fly under their pictures, and Fox gets a white hat of snow.
    public Node V6()
    {
        var part = new C2_L15_V6();
        // Copies of the first five words with a question of their own; the shared list stays as it
        // is for V5.
        Word[] written = [.. words[..5].Select(w => w with { Question = $"{w.Sentence} Find the word {Marked(w.Text)}." })];
        // The scene must be built before the next step, which asks it where each picture stands.
        var scene = By(part, () => TapAndSee(written, Then.FliesHome));
        // Each little play gets the x of its word's picture and waits there unseen, in the same
        // order as the words. Alive has no arm for "snowy": it is what the default draws, so a
        // misspelt name would snow.
        part.alive = [.. written.Select(w => Later(Alive(w.Text).At(scene[$"picture of {w.Text}"].Position.X, 245)))];
        // Index 4 is the snowy one. The hat is its child, so its x counts from there: taking away
        // the parent's x puts it at -730 on the page wherever the picture stands. With a parent at
        // 500 the child gets -1230, and 500 - 1230 is -730.
        part.alive[4].Add(Group("hat of snow", -730 - part.alive[4].Position.X, 0, 0, 0,
            Oval(0, -40, 210, 80, Color.White, "#DCEBF9"),
            Oval(-20, 0, 130, 70, Color.White)).Comes(1));
        // Added after everything else, so that they play in front of the cards.
        foreach (var weather in part.alive) scene.Add(weather);
        return scene;
    }

    /// <summary>
    /// The first day is the tutorial and the other five are the questions. The names in Clothes are
    /// also what C2_L15_V7 puts on the owl, and it treats "shorts" and "umbrella" in ways of their
    /// own, so they can't be renamed here alone.
    /// </summary>
    public Node V7()
    {
        (string Clothes, Sprite Picture, Sprite Weather, string Line)[] days =
        [
            ("coat", "🧥", "snowy view", "It's cold. Put on your coat!"),
            ("boots", "👢", "rainy view", "It's rainy, and my feet are wet!"),
            ("shorts", "🩳", "sunny view", "It's hot! My long trousers are too warm!"),
            ("cap", "🧢", "windy view", "It's windy, and my head is cold!"),
            ("gloves", "🧤", "snowy view", "Brrr! I have snow in my hands!"),
            ("umbrella", "☂️", "rainy view", "It's rainy again. Open it, quick!"),
        ];
        var weather = new Picture(days[0].Weather) { Touchable = false };
        // Sprites take in the tutorial's day but problems skip it, so the sprite for question n is
        // n + 1. That is why the script shows questionNum + 1 when the tutorial ends.
        var part = new C2_L15_V7
        {
            img = weather,
            sprites = [.. days.Select(d => d.Weather), "rainbow view"],
            you_are_right = Spoken("You are right!"),
            cards = [.. days.Select(d => new Card { _identifier = d.Clothes, _sprite = d.Picture })],
            problems = [.. days.Skip(1).Select(d => Ask(d.Line, d.Clothes))],
            owl = Friend("owl", -290, Pose.Point, 1.1f),
        };
        // The hook for each day, each of 0 to 5 once, so that the clothes don't hang in the order
        // in which they are asked for.
        int[] hooks = [3, 0, 5, 2, 4, 1];
        // Hooks 0 to 2 are the upper row and 3 to 5 the lower, and the rest after dividing by 3 is
        // the column. The coat has hook 3: column 0, lower row, at (80, -75). The cap has hook 2
        // and hangs at (720, 260).
        part.cardTransList = [.. days.Select((d, i) => CardNode(d.Clothes, 290, 290, 80 + hooks[i] % 3 * 320, hooks[i] < 3 ? 260 : -75))];
        // The word "coat" has to be the Clothes of days[0], whose line is spoken with it.
        return WithTutorial(Scene(part,
        [
            new Backdrop(Place.Bedroom),
            Panel("wardrobe", 400, 92, 1010, 730, "#C98E5C", Panel("inside", 0, 0, 950, 670, "#9A6844")),
            Panel("window", -640, 205, 440, 440, Color.White, new Node("picture") { With = { weather } }.Fill(18)),
            part.owl,
            .. part.cardTransList,
        ]), days[0].Line, "coat");
    }

    // All weather on one day. Fox is hot at one end of it, and cold at the other.
    public Node V8()
    {
        // Five lands of 284 stand edge to edge, from -316 to 820 in steps of that width; a new
        // width means new places for them all.
        const float width = 284, height = 760, middle = 60;
        // The things come as a function because they are needed twice, once in the still land and
        // once in the one that plays, and a node can't stand in two places. Only the second gets
        // what is in does.
        static Node Land(string weather, float x, Func<Node[]> things, params Node[] does) => Playing(weather, x, middle, width, height,
            Weather.Land(weather, 0, width, height, things()).At(x, middle),
            Weather.Land(weather, 0, width, height, [.. things(), .. does]).At(x, middle));
        // Seven pictures serve ten lines, so rainy, windy and snowy are right twice. The two foxes
        // come after the lands because they stand in front of the sunny and the snowy one.
        return Closing(new CardQuizPart().LooksFor(Place.Snow, [Host()],
            [
                Land("sunny", -316, () => [Pic("☀️", 0, 210, 210), Pic("⛱️", 50, -60, 190)],
                    Pic("🏐", -70, -180, 90).Bobs(0, 190, .1f).Bobs(0, 190, .8f)),
                Land("rainy", -32, () => [Pic("☁️", 0, 230, 280), .. Weather.Rain(260, 140)],
                    Pic("🐸", -60, -120, 120).Bobs(0, 130, .1f, .2f).Bobs(0, 130, .8f, .2f),
                    Pic("🐸", 70, -170, 110).Bobs(0, 130, .4f, .2f).Bobs(0, 130, 1.1f, .2f)),
                Land("windy", 252, () => [Pic("tree in the wind", 0, 60, 290)],
                    Pic("🎩", -170, 250, 120).Moves(220, 330, .1f, 1.2f).Turns(300, .1f, 1.2f),
                    Pic("🍃", -170, 20, 90).Moves(220, 130, .2f, .9f)),
                Land("cloudy", 536, () => [Pic("☁️", -50, 260, 220), Pic("☁️", 60, 160, 230), Pic("☁️", -40, 50, 210)],
                    Pic("☁️", -200, 110, 250).Moves(0, 110, .1f, .8f)),
                Land("snowy", 820, () => [Pic("🏠", 10, -10, 220), Oval(10, 78, 130, 44, Color.White, "#E3EFFA"), .. Weather.Flakes(270, 280)],
                    Pic("⛄", -60, -90, 190).Comes(.1f).Wobbles(8, .5f)),
                Playing("hot", -385, -220, 170, 270,
                    Friend("fox", -385, Pose.Stand, .46f).Feels(Feeling.Tired),
                    Friend("fox", -385, Pose.Eat, .46f, holds: "🍦").Feels(Feeling.Yummy)),
                Playing("cold", 860, -220, 170, 270,
                    Friend("fox", 860, Pose.Shoulders, .46f).Feels(Feeling.Worried),
                    Friend("fox", 860, Pose.Cheer, .46f).Wears(Clothes.Scarf | Clothes.Coat)),
            ],
            ("Hop, hop! The frogs are happy today.", "rainy"),
            ("My hat! Stop, hat, stop!", "windy"),
            ("My nose is blue! Give me a scarf!", "cold"),
            ("Blue sky and no clouds! It's …", "sunny"),
            ("Let's make a snowman! It's …", "snowy"),
            ("No rain, no sun, only grey. It's …", "cloudy"),
            ("Ice cream, please! I'm so …", "hot"),
            ("Put on your boots and jump! Splash!", "rainy"),
            ("The trees are dancing! It's …", "windy"),
            ("All the houses have white hats!", "snowy")), Grows.Snowman);
    }
}
