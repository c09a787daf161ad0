/*
 * Builds two searching games, V7 in the house and V8 in the forest, as pages with one question
 * each. A page is a view with a Spot for the answer and mostly others for wrong choices. What
 * follows a Spot's own picture belongs to the moment it is found, and an Instead there names a
 * node of the view that gives way. The answer beside the question must equal the name of its Spot.
 * V8 then leads its quiz into a closing scene with a rocket.
 */
namespace Kestova.Camps;

// The house is full of insects, and so is the forest. Each of them is looked for on a page of its own.
public sealed partial class C4_L15
{
    /// <summary>
    /// Two names differ from their pictures: "butterfly" is an answer, while "fiddler" only serves
    /// the scenes after the cricket is found. Any other name goes through PictureOf. Floating is
    /// put on here, so callers add only what is special.
    /// </summary>
    static Node Insect(string name, float x, float y, float size) => Pic(name switch { "butterfly" => "blue butterfly", "fiddler" => "fiddling cricket", _ => PictureOf(name) }, x, y, size).Floating();

    /// <summary>One that isn't meant.</summary>
    static Node Other(string name, float x, float y, float size = 270) => Spot(name, x, y, size, size, Insect(name, x, y, size), Insect(name, x, y, size));

    /// <summary>
    /// The white box is 600 by 560 and the masked view 530 by 490, which leaves a frame of 35 on
    /// each side. Shut, two bars cross in the middle. Open, a wing hangs at each edge: for x = 300
    /// the right one starts at 575 and reaches out to 765. Path numbers run downwards while the
    /// scene's y runs upwards, so a wing hung at 400 ends at -100.
    /// </summary>
    static Node Pane(Backdrop outside, float x, bool open) => AsOne(
    [
        Box(x, 150, 600, 560, 24, Color.White, "#D5DEEC"),
        Group("view", x, 150, 530, 490, new Mask { Radius = 12 }, Landscape(outside, .6f, 0, 60)),
        .. open
            ? new[] { -1, 1 }.Select(side => Cut($"M 0 0 L {side * 190} -50 V 550 L 0 500 Z", 10, "#E4F5FDA0", "#A9D8F2C0").At(x + side * 275, 400))
            : [Box(x, 150, 34, 500, 8, Color.White), Box(x, 150, 540, 30, 8, Color.White)],
    ]);

    // Whoever is found leaves through the window, and each in its own way.
    public Node V7()
    {
        const string line = "Oh no, so many insects! Open the window, and let them out.";
        // Middle of the window on either side of the room; the pages take them in turn. The
        // flights further down have their goals written out, such as 300 or -300, so a new value
        // here needs new goals there.
        const float right = 300, left = -300;

        // Makes one page of V7. The parameter shut is the friend as seen while the window is
        // closed, around holds the wrong choices, and then is what happens after the find. The
        // insect's name is also the name of its Spot, so it must match the answer in the question.
        static Node Home(Place room, Mood hour, float window, string insect, Vector2 sits, IEnumerable<Node> around, Node shut, params IEnumerable<IPiece?> then)
        {
            // Kept in a variable because the same node is placed in the view and named by an
            // Instead, which lets the open window take over from the shut one.
            var pane = Pane(new(Place.Garden, hour), window, open: false);
            // The room's own window is left out, since Pane draws one. The view is moved half way
            // towards it, 150 for a window at 300, so that window and insect both fit.
            return View(new(room, hour) { Without = Furnishing.All | Furnishing.Window }, 1.3f, window / 2, 40,
            [
                pane, shut, .. around,
                Spot(insect, sits.X, sits.Y, 350, 350, Insect(insect, sits.X, sits.Y, 350), [new Instead { of = pane }, new Instead { of = shut }, Pane(new(Place.Garden, hour), window, open: true), .. then]),
            ]);
        }

        // The friend at the end of each page is the one from its start in a new pose, because Home
        // removes the first. Flights are timed in steps: the mosquito reaches the window at .9,
        // waits there, and from 2.4 flies on while it shrinks to .3. The cricket goes up until .5
        // and then down through the window, and its music comes at .9, when it has landed.
        return By(new C4_L15_V7 { init_str = line, init_clip = Spoken(line) }, () => AskOnPages(Place.LivingRoom, "bear",
            new("Who wants to sing in my ear all night?", "mosquito", Home(Place.Bedroom, Mood.Night, right, "mosquito", new(-190, -200), [Other("beetle", 130, -270, 310), Other("cockroach", 640, -270, 310)],
                Friend("bear", -560, Pose.Ears, 1.2f, NearFeet).Wears(Clothes.Pyjamas).Feels(Feeling.Tired),
                Insect("mosquito", -190, -200, 350).Moves(300, 170, .1f, .8f).Moves(400, 260, 2.4f, .8f).Grows(.3f, 2.4f, .8f).Sounds("fx:whoosh", .1f), Friend("bear", -530, Pose.SleepInBed, .85f, NearFeet).Wears(Clothes.Pyjamas))),
            new("Owl wants to read. No violin tonight, please!", "cricket", Home(Place.LivingRoom, Mood.Evening, left, "cricket", new(210, -230), [Other("fly", -330, -270, 310), Other("butterfly", -760, -250, 310)],
                Friend("owl", 640, Pose.Read, 1.25f, NearFeet).Feels(Feeling.Angry),
                // It plays on in the garden.
                Insect("fiddler", 210, -230, 350).Moves(-60, 330, .1f, .4f).Moves(-300, 150, .5f, .4f), Friend("owl", 640, Pose.Read, 1.25f, NearFeet), Pic("🎶", -480, 330, 190).Comes(.9f))),
            new("You had cake for dinner. Fly home now!", "fly", Home(Place.Kitchen, Mood.Evening, right, "fly", new(-180, -230),
                [Other("cricket", 300, -270, 310), Other("mosquito", 760, -220, 310)],
                Friend("panda", -680, Pose.Refuse, 1.15f, NearFeet).FacingRight(),
                // The cake flies with it.
                Pic("🍰", -180, -290, 270).Moves(300, 30, .2f, .9f), Insect("fly", -180, -120, 350).Moves(300, 210, .2f, .9f), Friend("panda", -680, Pose.Head, 1.15f, NearFeet).Feels(Feeling.Surprised))),
            new("It looks like a green button with legs.", "beetle", Home(Place.Room, Mood.Day, left, "beetle", new(90, -230), [Other("fly", -420, -270, 310), Other("butterfly", -780, -230, 310)],
                Friend("fox", 660, Pose.Think, 1.25f, NearFeet),
                // It rolls over the sill.
                Button(-130, -330), Button(330, -330), Insect("beetle", 90, -230, 350).Moves(-300, 90, .1f, .9f).Turns(720, .1f, .9f), Friend("fox", 660, Pose.Laugh, 1.25f, NearFeet))),
            new("It's brown, and it runs faster than Rabbit.", "cockroach", Home(Place.Bathroom, Mood.Day, right, "cockroach", new(-120, -230), [Other("beetle", 330, -270, 310), Other("mosquito", 760, -220, 310)],
                Friend("rabbit", -640, Pose.Run, 1.2f, NearFeet).FacingRight(),
                Insect("cockroach", -120, -230, 350).Moves(300, 150, .1f, .4f).Trembles(.6f), Pic("💨", 60, 0, 220).Comes(.2f), Friend("rabbit", -600, Pose.SitOnTheGround, 1.2f, NearFeet).Feels(Feeling.Tired))),
            new("It's blue, and the flowers are waiting for it.", "butterfly", Home(Place.Bedroom, Mood.Day, left, "butterfly", new(210, -200), [Other("cockroach", -230, -270, 310), Other("cricket", -700, -270, 310)],
                Friend("mouse", 660, Pose.PointUp, 1.35f, NearFeet),
                Pic("🌻", -400, 40, 270), Pic("🌷", -170, 10, 230), Insect("butterfly", 210, -200, 350).Moves(-400, 180, .1f, .9f).Grows(.6f, .1f, .9f), Friend("mouse", 660, Pose.Wave, 1.35f, NearFeet)))));
    }

    /// <summary>
    /// The two loops over -16 and 16 give the four holes, one in each corner round the middle. It
    /// is a plain picture and no Spot, so on the beetle's page it can look like the answer without
    /// being one.
    /// </summary>
    static Node Button(float x, float y) => AsOne(
    [
        Oval(x, y, 150, 150, "#6FD08A", "#2F9E62"),
        Oval(x, y, 110, 110, "#57BE77", "#3FAE69"),
        .. new[] { -16, 16 }.SelectMany(a => new[] { -16, 16 }.Select(b => Oval(x + a, y + b, 18, 18, "#1F6E42"))),
    ]);

    // Whoever is heard does there what it likes best.
    public Node V8()
    {
        // Shown and spoken from the same constant, so that text and voice can't drift apart.
        const string line = "Shh! Who is in the forest tonight?";
        // Its x is fixed at 270. On the hills the smiling moon is put at 270, 110 with size 820,
        // exactly over Moon(110, 820), so a change here must be made there too.
        static Node Moon(float y, float size) => Pic("🌕", 270, y, size);
        static Node Stone(float x) => Pic("🪨", x, -270, 360).Lit("#7FD894");
        // Comes after the cockroach in its scene, so the pot hides the lower part of it while it
        // bobs up out of the soup.
        static Node Pot() => Pic("🍲", 230, -230, 470);
        // The wall goes from -420 to 200, and the seven gaps lie at -360 to 144, within it. The
        // roof starts at 190, a little below the top of the wall, so no slit shows. The window's
        // frame of 400 by 380 at 200, -60 is also the area of the "window" Spot, and the yellow
        // light of the answer covers the dark pane of 340 by 320.
        static Node Cabin() => AsOne(
        [
            Flat("wall", 330, -110, 900, 620, "#B97B4B", 14),
            .. Enumerable.Range(0, 7).Select(i => Flat("gap", 330, -360 + i * 84, 900, 10, "#8F5C33", 4)),
            Cut("M -560 0 L 560 0 L 0 -250 Z", 20, "#E8685A", "#B8483D").At(330, 190),
            Box(200, -60, 400, 380, 18, "#FFF3DC"),
            Box(200, -60, 340, 320, 10, "#3B4C86"),
        ]);
        // Its foot is at -180 - 240 = -420, level with the foot of the cabin's wall.
        static Node Door() => Stretched("scenery/door", 620, -180, 270, 480);
        static Node Tree(float x) => Spot("tree", x, 0, 300, 700, Near("fir", x, 60, 900));

        // Each of these is placed in a page and named there by an Instead, so it has to be one
        // node held outside the page. The friend who follows in the answer is a new one: tired
        // Bear makes room for a running Bear.
        Node hungry = Friend("fox", -330, Pose.Hold, 1.3f, NearFeet, "🥪").Feels(Feeling.Yummy), cook = Friend("panda", -400, Pose.Hold, 1.2f, NearFeet, "🥄"),
            owl = Friend("owl", -400, Pose.Shrug, 1.2f, NearFeet), tired = Friend("bear", -230, Pose.SitOnTheGround, 1.3f, NearFeet).Feels(Feeling.Asleep), smells = Friend("bear", 200, Pose.Stand, 2.4f, -1160);
        // Or adds choices that have no Spot in the view. An empty AsOne() is used where the thing
        // is already part of a bigger picture: nose, eye and ears are only areas over the big
        // Bear, as are the roof and the window on the cabin, so they must move with it. On the
        // lamp's page the insects come in from -1100 and 1100 by turns and arrive one after the
        // other, at .7, .85 and 1 second.
        var quiz = By(new C4_L15_V8 { init_str = line, init_clip = Spoken(line) }, () => AskOnPages(Place.Forest, "bear",
            new QuestionPage("<by=bear>Bzzz! I can't sleep! Who is it?", "mosquito", View(Place.Forest, Mood.Evening, 1.2f, 0, 60,
                tired,
                Spot("mosquito", 130, -230, 330, 330, Insect("mosquito", 130, -230, 330),
                    new Instead { of = tired }, Friend("bear", -200, Pose.Run, 1.2f, NearFeet).Feels(Feeling.Scared).Moves(-330, NearFeet, .1f, 1), Insect("mosquito", 130, -230, 330).Moves(60, 260, .1f, 1), Pic("🎶", 330, 330, 190).Comes(.3f)),
                Other("beetle", 480, -250, 300))).Or("cockroach", "🐌"),
            new QuestionPage("<by=fox>Buzz! It has red eyes, and it wants my sandwich.", "fly", View(Place.Forest, Mood.Evening, 1.5f, 260, 60,
                hungry,
                Spot("fly", 150, -230, 330, 330, Insect("fly", 150, -230, 330),
                    new Instead { of = hungry }, Table(150, NearFeet, 340, 200), Friend("fox", -330, Pose.Shout, 1.3f, NearFeet).Feels(Feeling.Angry), Pic("🥪", 150, -90, 310).Floating(), Insect("fly", 150, 90, 300).Trembles(.2f)),
                Other("cricket", 510, -250, 300))).Or("cockroach", "🐌"),
            new QuestionPage("Its back is green and shines like glass.", "beetle", View(Place.Forest, Mood.Evening, 1.8f, 100, 60,
                owl,
                Spot("beetle", 230, -250, 330, 330, Insect("beetle", 230, -250, 330),
                    new Instead { of = owl }, Insect("beetle", 230, -90, 560), Friend("owl", -270, Pose.Comb, 1.2f, NearFeet).FacingRight().Feels(Feeling.Proud), Pic("✨", 400, 180, 230).Comes(.2f), Pic("✨", 90, 200, 170).Comes(.5f)),
                Other("cockroach", 740, -270))).Or("mosquito", "fly"),
            new QuestionPage("It's green, and it jumps higher than the grass.", "cricket", View(Place.Meadow, Mood.Night, 1.6f, 0, 60,
                Friend("mouse", -430, Pose.PointUp, 1.2f, NearFeet),
                Spot("cricket", 0, -200, 330, 330, Insect("cricket", 0, -200, 330),
                    Moon(130, 360), Insect("cricket", 0, -200, 330).Moves(0, 200, .1f, .4f).Moves(270, 340, .5f, .4f)),
                Other("beetle", 400, -200, 330), Other("fly", 780, -200, 330),
                Pic("tufts", 230, -400, 900))),
            new QuestionPage("It's long and brown. Oh no, it likes soup!", "cockroach", View(Place.Forest, Mood.Night, 1.4f, 300,
                cook,
                Spot("cockroach", 230, -230, 330, 330, Insect("cockroach", 230, -230, 330),
                    new Instead { of = cook }, Insect("cockroach", 230, -40, 400).Bobs(0, 70, .1f), Pot(), Friend("panda", -400, Pose.Jump, 1.2f, NearFeet).Feels(Feeling.Scared), Pic("🥄", 470, 60, 230).Comes(.8f)),
                Other("mosquito", 770, -230))).Or("beetle", "cricket"),
            new("I can smell honey with it.", "nose", View(Place.Forest, Mood.Night, 2,
                smells,
                Spot("nose", 40, -125, 230, 160, AsOne(),
                    new Instead { of = smells }, Friend("bear", 200, Pose.Stand, 2.4f, -1160), Pic("🍯", -400, -200, 420).Comes(.1f),
                    Stroke("M 0 0 C 50 -150 130 -120 180 -10 S 290 130 375 75", 34, "#FFD95AD0").At(-330, -40).Comes(.3f)),
                Spot("eye", 230, -10, 160, 200, AsOne()),
                Spot("ear", -65, 270, 250, 230, AsOne()),
                Spot("ear", 445, 270, 250, 230, AsOne()))),
            new QuestionPage("It's bright, and all the insects fly to it.", "lamp", View(Place.Forest, Mood.Night, 1.2f, -200, 60,
                Tree(-300),
                Spot("lamp", 230, 0, 420, 900, Near("street lamp", 230, 0, 950),
                [
                    Glow(230, 330, 1100), Near("street lamp", 230, 0, 950), Near("street lamp lights", 230, 0, 950),
                    .. new[] { ("mosquito", -90, 250), ("fly", 550, 250), ("beetle", 440, -110) }.Select((a, i) => Insect(a.Item1, i % 2 == 0 ? -1100 : 1100, a.Item3, 380).Moves(a.Item2, a.Item3, .1f, .6f + i * .15f)),
                ]),
                Spot("stone", 740, -250, 330, 300, Pic("🪨", 740, -250, 330)))).Or("bench", "⛺"),
            new("It's made of glass. Is Fox at home?", "window", View(Place.Forest, Mood.Night, 1.2f, 200, 60,
                Friend("mouse", -300, Pose.PointUp, 1, NearFeet).FacingRight(),
                Cabin(),
                Spot("door", 620, -180, 280, 480, Door()),
                Spot("roof", 380, 370, 700, 200, AsOne()),
                Spot("window", 200, -60, 400, 380, AsOne(),
                    Box(200, -60, 340, 320, 10, "#FFE08A"), Group("fox", 200, -60, 340, 320, new Mask { Radius = 10 }, Friend("fox", 0, Pose.Stand, .85f, -420).Wears(Clothes.Pyjamas).Feels(Feeling.Tired).Meant())))),
            new QuestionPage("Chirp, chirp! Who plays the violin for the moon?", "cricket", View(Place.Hills, Mood.Night, 1.5f, 0, 160,
                Moon(110, 820),
                Spot("cricket", 230, -120, 460, 420, Insect("cricket", 200, -160, 430),
                    Pic("🌝", 270, 110, 820), Insect("fiddler", 210, -190, 560).Wobbles(5, .2f).Wobbles(5, 1), Pic("🎶", 640, 230, 230).Comes(.3f)),
                Other("mosquito", -330, -220), Other("cockroach", 800, -270))).Or("beetle"),
            new QuestionPage("Is it a green stone? No, it has legs!", "beetle", View(Place.Forest, Mood.Night, 1.6f, 100,
                Spot("stone", -270, -250, 330, 300, Stone(-270)),
                Spot("beetle", 230, -160, 420, 420, Insect("beetle", 230, -180, 420),
                    Insect("beetle", 230, -180, 420).Wobbles(8, .1f).Wobbles(8, .7f), Friend("mouse", 230, Pose.Cheer, .8f, -10).Meant()))).Or("fly", "cockroach")));
        // The closing scene has to exist before the next steps, since they look up the growing
        // rocket and its passenger inside it.
        var scene = Closing(quiz, Grows.Rocket);
        scene.Below<Growing>()!.Friends = ["pip", "bear", "fox", "rabbit", "panda"];
        // Who flies with it?
        scene["growing"].Sized(1.2f).Position += new System.Numerics.Vector2(50, 0);
        // Puts the mosquito into the picture of the one who flies, so that it fits Bear's last
        // words. Without a Picture below "friend" this would throw.
        scene["growing"]["friend"].Below<Picture>()!.Sprite = Mosquito;
        // Return what Ends gives, after the changes to the scene are done.
        return scene.Ends("bear", "Three, two, one! Goodbye, mosquito! Sing on the moon!");
    }
}
