/*
 * Builds the patients and three parts of the lesson: a photo wall (V2), a talk in pictures (V5)
 * and pages on which one ill animal is sought among three (V7). Headache, Cough, Cold and Fever
 * each place a Friend and add a sign to it, and Sick chooses one of them by a word. The signs are
 * reckoned from the figure's place and size, so the figure has to be built first. Two module
 * initializers register painted sprites by name before the parts are built, and V2 asks for the
 * glass of water by that name. The builders keep no state: each call makes new nodes.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

// What somebody has is seen from afar: flashes, clouds, a red nose, or an egg that fries on a hot head.
public sealed partial class C4_L23
{
    /// <summary>
    /// The height on which the figures stand. Cough reckons its cloud from it as well, so figure
    /// and cloud go up or down together when it changes.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// Reckons upwards from Position.Y, so it fits only figures whose position is at their feet.
    /// With feet at -430 and a height of 600 it gives -430 + 558 = 128, a little below the upper
    /// edge.
    /// </summary>
    static float Top(Node who) => who.Position.Y + who.Height * .93f;

    /// <summary>
    /// With at above zero the nose appears only at that moment; with zero or less it is there from
    /// the start. The picture itself gets no place or size, since OnFace sets it on the face.
    /// </summary>
    static Node RedNosed(Node who, float at = 0) => who.OnFace(at > 0 ? Pic("🔴", 0, 0, 0).Appears(at) : Pic("🔴", 0, 0, 0), .1f, .2f);

    /// <summary>
    /// Two calls of Trembles, one at .4 and one at 1.8, make the thermometer shake a second time.
    /// </summary>
    static Node Fevered(Node who) => who.OnFace(Pic("🌡️", 0, 0, 0), .3f, .5f).Trembles(.4f).Trembles(1.8f);

    /// <summary>
    /// The size goes to the figure and again to Aching, because the flashes can't read the scale
    /// from the finished node.
    /// </summary>
    static Node Headache(string who, float x, float size) => Aching(Friend(who, x, Pose.Head, size, Foot).Feels(Feeling.Worried), size);

    /// <summary>
    /// Reads the position and height of who, so it must already stand in its place. Side runs from
    /// left to right: at size 1.2 the outer flashes are 228 away from the middle, the middle one is
    /// 84 higher, and each is 180 wide. The turns are 24, 0 and -24, which spreads them like a fan,
    /// and the wobbles start at .2, .3 and .4, so they don't move in step.
    /// </summary>
    static Node Aching(Node who, float size) =>
        AsOne([who, .. new[] { -1, 0, 1 }.Select(side => Pic("⚡", who.Position.X + side * 190 * size, Top(who) + (side == 0 ? 70 : 0) * size, 150 * size).Floating().Turned(side * -24).Wobbles(9, .3f + side * .1f))]);

    /// <summary>
    /// The cloud's offsets all grow with size, which keeps it before the mouth. For x = -90 and
    /// size 1.2 it lies at 192, -70 and is 360 wide. It lies to the right of the figure, so leave
    /// room there.
    /// </summary>
    static Node Cough(string who, float x, float size) => AsOne(Friend(who, x, Pose.Shout, size, Foot).Feels(Feeling.Sick), Pic("💨", x + 235 * size, Foot + 300 * size, 300 * size).Floating().Mirrored());

    static Node Cold(string who, float x, float size) => RedNosed(Friend(who, x, Pose.Hold, size, Foot, "tissue").Feels(Feeling.Sad));

    static Node Fever(string who, float x, float size) => Fevered(Friend(who, x, Pose.Stand, size, Foot).Feels(Feeling.Tired));

    /// <summary>
    /// Fever is also the answer to every unknown word: a misspelt illness raises no error but shows
    /// a thermometer.
    /// </summary>
    static Node Sick(string what, string who, float x, float size) => what switch { "headache" => Headache(who, x, size), "cough" => Cough(who, x, size), "cold" => Cold(who, x, size), _ => Fever(who, x, size) };

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, so nobody has to call it before
    /// the sprites are asked for by name. It must stay static, without parameters and reachable
    /// within the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFaces()
    {
        // Each round has its own variable, so each lambda paints its own illness even if it runs
        // later. The cough is moved 90 to the left, because its cloud needs room on the right of
        // the square picture.
        foreach (var what in new[] { "headache", "cough", "cold", "fever" })
            Sprite.Paint($"panda has a {what}", 512, () => Group("", 0, 0, 512, 512, AsOne(Sick(what, "panda", what == "cough" ? -90 : 0, 1.2f)).At(0, -135)));
    }

    // Everybody is told on a page, and found again on the wall.
    public Node V2() => PhotoWall("panda", Place.Hospital, Words,
        // Her drum is much too loud.
        (View(new(Place.Bedroom, Mood.Evening), 1.6f, 200, 40, Headache("panda", -230, 1.35f), Friend("pip", 430, Pose.Drum, 1.5f, Foot).Feels(Feeling.Laughs)),
            "Thank you, Pip! You can drum on a pillow.", View(new(Place.Bedroom, Mood.Evening), 1.6f, 200, 40,
                Friend("panda", -430, Pose.Cheer, 1.4f, -430).Feels(Feeling.Content), Friend("pip", 330, Pose.Drum, 1.5f, -430), Pic("pillow", 590, -260, 480).Floating())),
        (View(new(Place.Library), 1.6f, 0, 40, Cough("panda", -260, 1.5f), Pic("📄", 330, 330, 260).Floating().Moves(640, 400, .5f, 1.6f).Turns(300, .5f, 1.6f),
            Pic("📄", 400, -60, 260).Floating().Moves(760, 60, .6f, 1.6f).Turns(-300, .6f, 1.6f), Friend("owl", 620, Pose.Ears, 1.1f, Foot)),
            "Cough! Oh, sorry, Owl! Where are the books?", View(new(Place.Library), 1.6f, 0, 40,
                Cough("panda", -460, 1.4f), Friend("owl", 480, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised),
                AsOne(Enumerable.Range(0, 5).Select(i => Pic(i % 2 == 0 ? "📕" : "📘", -100, 0, 230).Floating().Moves(60 + i * 180, 400 - i % 2 * 200, .3f + i * .08f, .9f).Turns(200 + i * 60, .3f, 1))))),
        (View(new(Place.Garden, Mood.Snow), 1.7f, -200, 40, Near("fir snow", 700, 0, 1000), Cold("panda", -60, 1.5f)),
            "Achoo! Now the snowman has a cold, too.", View(new(Place.Garden, Mood.Snow), 1.7f, -200, 40,
                Friend("panda", -430, Pose.Sneeze, 1.5f, -430).FacingRight().Wears(Clothes.Scarf),
                Pic("💨", -60, 130, 330).Floating().Mirrored().Comes(.3f), Pic("⛄", 400, -60, 800).Trembles(.6f), Pic("🌡️", 640, 60, 260).Floating().Comes(.9f))),
        (View(new(Place.Bedroom, Mood.Night), 1.5f, 260, 40, Pic("soft light", -60, 100, 1500), Fever("panda", -60, 1.3f), Pic("🍳", -60, 420, 360).Floating().Wobbles(6, .5f), Friend("mouse", 560, Pose.Beg, 1.4f, Foot).Feels(Feeling.Hungry)),
            "Mouse likes my fever. Her egg is ready!", View(new(Place.Bedroom, Mood.Night), 1.5f, 260, 40,
                Pic("soft light", 0, 100, 1700), Fever("panda", -430, 1.3f), Friend("mouse", 400, Pose.Eat, 1.8f, -430, "🍳").Feels(Feeling.Yummy))),
        (View(new(Place.Kitchen), 1.6f, 0, 40, Friend("mum", -450, Pose.Explain, 1.35f, Foot).AtIt(), Pic("💊", -225, -60, 230).Floating(), Friend("panda", 300, Pose.Drink, 1.35f, Foot, "glass with water").Feels(Feeling.Sour)),
            "It's bitter, but look! I can dance again!", View(new(Place.Kitchen), 1.6f, 0, 40,
                Friend("panda", -130, Pose.Dance, 1.5f, -430).Feels(Feeling.Laughs), Pic("💊", 480, -200, 330).Floating().Bobs(0, 60, .3f).Bobs(0, 60, 1), Friend("mum", -700, Pose.Clap, 1.1f, -430))),
        (View(new(Place.Hospital), 1.7f, -100, 40, Friend("👩🏻‍⚕️", -280, Pose.Hold, 1.4f, Foot, "🩺"), Friend("panda", 400, Pose.Mouth, 1.35f, Foot)),
            "Now I'm the doctor. Open your mouth, please!", View(new(Place.Hospital), 1.7f, -100, 40,
                Friend("👩🏻‍⚕️", 400, Pose.Mouth, 1.4f, -430), Friend("panda", -330, Pose.Hold, 1.45f, -430, "🩺").FacingRight().Feels(Feeling.Laughs))));

    // Snow lies before the school, and Fox has everything that Owl asks for.
    public Node V5()
    {
        // Gives each picture before the school the same snow and the same height of view, so that
        // only zoom, x and the pieces differ.
        static Node Yard(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.SchoolYard, Mood.Snow), zoom, x, 40, there);
        // Puts the scarf on him, so that he looks the same from picture to picture. A close view
        // that needs other feet, such as -640, calls Friend directly and has to add the scarf
        // itself.
        static Node Fox(float x, Pose pose, float size = 1.5f) => Friend("fox", x, pose, size, Foot).Wears(Clothes.Scarf);
        static Node Owl(float x, Pose pose, float size = 1.5f, Sprite? holds = null) => Friend("owl", x, pose, size, Foot, holds);
        // The first view stands alone, before anybody speaks. After it each entry holds the
        // speaker's look, the sentence and the picture for it. Within a view later pieces lie over
        // earlier ones: the white ovals come before Fox with his green ears, so they are the
        // ground for what Owl imagines.
        return TalkInPictures(
            View(new(Place.Classroom), 1.5f, 0, 40, Friend("fox", -300, Pose.Write, 1.4f, Foot).Feels(Feeling.Bored), Owl(420, Pose.Laugh)),
            ("fox sad", "Doctor Owl, I'm ill! I can't go to school.", Yard(1.3f, 0, Pic("bench", -400, -250, 900), Fox(-400, Pose.Sit, 1.4f).Feels(Feeling.Sad), Owl(450, Pose.Hold, 1.45f, "💼"))),
            ("owl worried", "Do you have a headache?", Yard(2, 200, Friend("owl", -420, Pose.Ask, 2, -720), Friend("fox", 420, Pose.Stand, 1.7f, -640).Wears(Clothes.Scarf).Feels(Feeling.Shy))),
            ("fox cries", "Yes, I do! And I have a cough, too.", Yard(1.6f, -200, Aching(Fox(-60, Pose.Head, 1.25f).Feels(Feeling.Cries), 1.2f), Pic("💨", 270, 60, 400).Floating().Mirrored().Comes(1.4f))),
            ("owl", "Do you have a fever?", Yard(2, 0, Owl(0, Pose.Hold, 1.9f, "🌡️"))),
            // The snow around him stays, but Mouse believes him.
            ("fox scared", "Yes! I'm as hot as a pancake!",
                Yard(1.5f, 200, Fox(-60, Pose.Shrug, 1.2f).Feels(Feeling.Tired), Pic("🥞", -60, 370, 310).Floating().Wobbles(6, .4f).Wobbles(6, 1.2f),
                    Friend("mouse", 560, Pose.Beg, 1.2f, Foot).Feels(Feeling.Hungry))),
            ("owl", "Hm. And do you have green ears?", Yard(1.7f, -200, Owl(-360, Pose.Think, 1.7f),
                AsOne(Scenic.Oval(420, 130, 700, 620, "#FFFFFF"), Scenic.Oval(20, -150, 90, 70, "#FFFFFF"), Pic("fox with green ears", 420, 120, 540).Floating()).Comes(.6f))),
            // Everybody can see what colour they have.
            ("fox cries", "Yes, I do. They are very, very green!", Yard(2, 0, Friend("fox", -330, Pose.Ears, 1.7f, -700).Feels(Feeling.Cries), Pic("mirror with a fox", 470, -40, 980).Floating())),
            ("owl happy", "Fox, you are fine. Run, the bell is ringing!", Yard(1.3f, 200, Owl(-600, Pose.Laugh),
                Pic("🔔", -90, 290, 400).Floating().Wobbles(14, .2f).Wobbles(14, .7f).Wobbles(14, 1.2f), Fox(440, Pose.Run).FacingRight().Feels(Feeling.Surprised), Pic("💨", 50, -260, 260).Floating())));
    }

    // Doctor Owl travels all over the world: everywhere somebody is ill, and gets what helps.
    public Node V7()
    {
        const string line = "So many animals are ill today. Come with me!";
        // A wrong choice looks the same before and after, but needs two nodes for it, hence the
        // copy. The x here must be the one with which who was built, or the place to tap lies
        // beside the animal.
        static Node Other(string name, Node who, float x) => Spot(name, x, -170, 360, 520, who, who.Copy());
        // Uses who both as the page's answer and as the name of the spot, so the two can't differ.
        // That spot alone gets other pieces for afterwards: waits is seen first, helped once it
        // has been found.
        static QuestionPage Asks(string asked, string who, Place place, Mood hour, float zoom, float x, Node waits, Node[] others, params IEnumerable<IPiece?> helped) =>
            new(asked, who, View(new(place, hour), zoom, x, 40, [.. others, Spot(who, -260, -40, 640, 760, waits, helped)]));
        // A constant, because the static local functions below can't capture a variable. Most
        // signs and gifts are reckoned from it and move along with the animal.
        const float at = -260;
        static Node Lion(Pose pose) => Friend("🐾🦁", at, pose, 1.3f, Foot);
        // Hangs upside down through the half turn. The sunglasses are turned by 180 as well, or
        // they would sit the wrong way round on his face.
        static Node Bat() => Pic("🦇", at, 170, 700).Floating().Turned(180);
        // A function and not a variable, since the octopus is needed twice, waiting and helped,
        // and each needs a node of its own.
        static Node Octopus() => Pic("🐙", at, -60, 760).Floating();
        // Opens with the line, shown and spoken, and then asks page by page. On the last page the
        // arm offsets are stretched by 1.18: the first spoon lies at -260 - 318.6 = -578.6. The
        // spoons come .09 apart, from .1 for the first to .73 for the eighth.
        return By(new C4_L23_V7 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Jungle, "owl",
            Asks("Who has a cold and a very long nose?", "elephant", Place.Jungle, Mood.Day, 1.4f, 0, AsOne(Friend("🐘", at, Pose.Stand, 1.7f, Foot), Pic("🔴", at + 330, -310, 110).Floating()),
                [Other("monkey", Friend("🐒", 420, Pose.Sit, 1, Foot), 420), Other("frog", Friend("🐾🐸", 780, Pose.Sit, .8f, Foot), 780)],
                Friend("🐘", at, Pose.Water, 1.7f, Foot), Pic("💨", 130, 330, 360).Floating().Mirrored().Moves(360, 200, .2f, .7f).Sounds("fx:whoosh", .2f),
                Pic("tissue", 160, 330, 260).Floating().Moves(560, 200, .3f, .8f).Turns(380, .3f, .8f)),
            Asks("Who has a fever and wants to sit on ice?", "penguin", Place.Beach, Mood.Day, 1.5f, 200, AsOne(Friend("🐧", at, Pose.Stand, 1.6f, Foot), Pic("🌡️", at + 150, 60, 260).Floating(), Pic("🌞", at - 420, 330, 260).Floating()),
                [Other("crab", Friend("🦀", 340, Pose.Stand, .9f, Foot), 340), Other("turtle", Friend("🐢", 760, Pose.Stand, .9f, Foot), 760)],
                Pic("🧊", at, -240, 460), Friend("🐧", at, Pose.Cheer, 1.15f, -70).Feels(Feeling.Happy).Meant(), Pic("❄️", 60, 260, 200).Floating().Comes(.4f)),
            Asks("Who has a cough? Roar! Cough! Roar!", "lion", Place.Desert, Mood.Evening, 1.4f, -200, AsOne(Lion(Pose.Cheer), Pic("💨", at + 400, 30, 330).Floating().Mirrored()),
                [Other("zebra", Friend("🦓", 470, Pose.Stand, .85f, Foot), 470), Other("camel", Friend("🐪", 820, Pose.Sit, .8f, Foot), 820)],
                Lion(Pose.Sit), Pic("🍵", at + 370, -270, 330), Pic("💛", at + 330, 330, 210).Floating().Comes(.4f)),
            Asks("Who needs a very, very long scarf?", "giraffe", Place.Mountains, Mood.Snow, 1.4f, 100, Pic("giraffe stands", at, 40, 980),
                [Other("sheep", Friend("🐑", 420, Pose.Stand, 1, Foot), 420), Other("penguin", Friend("🐧", 790, Pose.Stand, .9f, Foot), 790)],
                Pic("giraffe in her scarf", at, 40, 980), Pic("💛", at + 300, 330, 210).Floating().Comes(.4f)),
            Asks("Who has a headache? He sleeps upside down!", "bat", Place.Cave, Mood.Night, 1.4f, 0, AsOne(Pic("soft light", at, 130, 1300), Bat()),
                [Other("hedgehog", Friend("🦔", 420, Pose.Stand, .9f, Foot), 420), Other("owl", Friend("🦉", 790, Pose.Stand, .9f, Foot), 790)],
                Pic("soft light", at, 130, 1300), Bat(), Pic("🕶️", at + 35, 240, 330).Floating().Turned(180).Comes(.1f), Pic("💤", at + 400, 330, 260).Floating().Comes(.5f)),
            Asks("Who takes his medicine with eight arms?", "octopus", Place.UnderSea, Mood.Day, 1.3f, 200, Octopus(),
                [Other("fish", Friend("🐠", 380, Pose.Stand, .8f, -330), 380), Other("shark", Friend("🦈", 750, Pose.Stand, .9f, -30), 750)],
            [
                Octopus(),
                // One in each arm.
                .. new Vector3[] { new(-270, -60, 50), new(-235, -190, 40), new(-140, -250, 20), new(-48, -270, 6), new(48, -270, -6), new(140, -250, -20), new(235, -190, -40), new(270, -60, -50) }
                    .Select((arm, i) => Pic("🥄", at + arm.X * 1.18f, arm.Y * 1.18f, 210).Turned(arm.Z).Floating().Comes(.1f + i * .09f)),
            ])));
    }

    /// <summary>
    /// Registers the glass under the name by which V2 puts it into Panda's hand. Change the name in
    /// both places, or she won't find it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintWater() => Sprite.Paint("glass with water", 512, canvas =>
    {
        // The glass comes first, as the water and the shine are painted over it.
        Drawn.Fill(canvas, "M 134 66 H 378 L 352 466 H 160 Z", "#F2FBFF", "#D6EEFF");
        // The water keeps about 9 units away from the sides, so a rim of glass stays visible. Its
        // surface at 176 lies 110 below the brim, since y grows downwards here.
        Drawn.Fill(canvas, "M 150 176 H 362 L 344 456 H 168 Z", "#A9DFFB", "#5DB4EE");
        Drawn.Line(canvas, "M 188 110 L 202 400", "#FFFFFF", 16);
    });
}
