/*
 * Holds a farm lesson: a story, a walk, sounds, a search, a dialogue, shadows, riddles and a
 * closing game with a good-night scene. The pages are built from words, pictures and timed
 * movements; in the movements the last two numbers are the start and the duration. The constants
 * and the words table are shared by several pages, as are BarnWall and the pictures that Paint
 * registers by name. Many lists are matched by position or by a name in a string, so a rename or a
 * new row has to be followed through.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The farmer's tractor won't start. Everybody helps.</summary>
public sealed class C3_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who says moo?", "🚜");

    public override Place[] Places => [Place.Farm, Place.Farm, Place.Meadow, Place.Hills, Place.Hills, Place.Farm, Place.Classroom, Place.Farm];

    public override string[] Hosts => ["pip", "bear", "rabbit", "mouse"];

    const string farmer = "👨🏻‍🌾", barn = "barn", donkey = "standing-donkey";

    /// <summary>
    /// V6 picks tractor, donkey and goose from here by index, 2, 4 and 5, so a row put in before
    /// them changes its shadows. V4 writes the questions out again.
    /// </summary>
    static readonly Word[] words =
    [
        new("farm", "🌾", "Welcome to the farm!", "Where do cows and pigs live?"),
        new("farmer", farmer, "This is the farmer.", "Who gives the animals their food?"),
        new("tractor", "🚜", "I can see a tractor. It's green!", "What can pull and push on the farm?"),
        new("barn", barn, "The animals sleep in the barn.", "Where do the animals sleep?"),
        new("donkey", donkey, "The donkey has long ears.", "Who has long ears?"),
        new("goose", "🪿", "The goose has two wings.", "Who has two wings?"),
    ];

    /// <summary>
    /// Each page has its spoken lines first and its picture second, and the movements are timed to
    /// the lines. What is in the last page's ride group is placed relative to the group: the
    /// tractor at -420 starts at 1080 and comes to rest at -290 when the group has gone from 1500
    /// to 130. Speaks lends a voice to those who are not hosts.
    /// </summary>
    public Node V1() => Story(
        ([(farmer, "Good morning! Let's go, tractor!"), (farmer, "Oh no! My tractor can't go.")],
            Page(Place.Hills,
                Big("🚜", 250, -160, 470),
                Friend(farmer, -1150).Walks(-330).Does(Pose.Think, 4),
                Big("💨", 600, 60, 150).Comes(3.5f).Leaves(5))),
        ([("horse", "I can help. I can pull!")],
            Page(Place.Hills,
                Big("🚜", 330, -160, 470).Turns(-3, 2, .4f).Turns(0, 2.6f, .4f),
                Figure("🐎", -1250, -170, 430).Moves(-280, -170, 0, 1.6f).Moves(-420, -170, 2, .8f),
                Friend(farmer, 780, Pose.Cheer, .9f))),
        ([("donkey", "And I can push!"), (farmer, "Pull, Horse! Push, Donkey! No, it can't go.")],
            Page(Place.Hills,
                Big("🚜", 60, -160, 450).Turns(-4, 2.4f, .4f).Turns(3, 3, .4f).Turns(0, 3.6f, .4f),
                Figure("🐎", -420, -170, 400),
                Figure(donkey, 1250, -180, 370).Moves(480, -180, 0, 1.6f),
                Friend(farmer, -770, Pose.Point, .85f))),
        ([("goose", "Honk, honk! Are you looking for this?")],
            Page(Place.Hills,
                Figure("🪿", 1250, -150, 480).Moves(80, -150, .2f, 1.6f),
                Big("🔑", 60, -40, 180).Comes(2.2f).Moves(-160, 250, 2.6f, 1).Grows(1.6f, 2.6f),
                Friend(farmer, -640, Pose.Think),
                Big("❓", -360, 330, 170).Leaves(2.6f))),
        ([(farmer, "The key! Thank you, Goose!"), ("goose", "It was in the barn.")],
            Page(Place.Farm, Friend(farmer, -330, Pose.Hold, 1.15f, holds: "🔑"), Figure("🪿", 80, -190, 400))),
        ([(farmer, "Now we can go! Sit down, my friends!"), ("pip", "Beep, beep! Bye-bye!")],
            Page(Place.Hills,
                Group("ride", 1500, 0, 0, 0,
                    Pic("🚜", -420, -160, 470),
                    Pic(farmer, -378, -112, 140),
                    Pic(donkey, -10, -190, 300),
                    Pic("🐎", 260, -180, 330),
                    Pic("🪿", 510, -210, 250)).Moves(130, 0, .2f, 3),
                Friend("pip", -780, Pose.Wave, .85f))))
        .Speaks("horse", with: "panda").Speaks("donkey", with: "bear").Speaks("goose", with: "rabbit").Speaks(farmer, with: "grandpa");

    // Everything stands where it belongs. Bear walks round, and whoever he tells about greets him.
    public Node V2() => Living.WalksTo("bear", .56f, Place.Farm, [],
        ("This is the farmer.", -835, Friend(farmer, -600, size: .85f), Friend(farmer, -600, Pose.Wave, .85f).Feels(Feeling.Happy)),
        ("I can see a tractor. It's green!", -455,
            Pic("🚜", -250, -225, 340),
            Pic("🚜", -250, -225, 340).Turns(4, 0, .3f).Turns(-4, .3f, .3f).Turns(0, .6f, .3f)),
        ("The animals sleep in the barn.", 560,
            Group("in the barn", 0, 0, 0, 0),
            Group("in the barn", 0, 0, 0, 0, Pic("🐄", 735, -75, 150).Comes(.2f), Pic("💤", 790, 170, 170).Comes(.8f))),
        ("The donkey has long ears.", -90,
            Pic(donkey, 110, -180, 360),
            Pic(donkey, 110, -180, 360).Moves(110, -120, .1f, .3f).Moves(110, -180, .4f, .3f).Moves(110, -120, .8f, .3f).Moves(110, -180, 1.1f, .3f)),
        ("The goose has two wings.", 240, Pic("🪿", 440, -215, 280), Pic("🪿", 440, -215, 280).Moves(400, 90, .1f, .9f).Moves(440, -215, 1.5f, .8f)));

    /// <summary>
    /// The sound is chosen by the word's name, and the sheep has no arm of its own. Any animal
    /// added here would say "Baa!" too until it gets one.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        new("cow", "🐄", "I can say moo.", "Who gives us milk, and says moo?"),
        new("donkey", donkey, "I can say hee-haw.", "Hee-haw! Whose ears are so long?"),
        new("goose", "🪿", "I can say honk.", "Honk! Who can swim and fly?"),
        new("sheep", "🐑", "I can say baa.", "Baa! Whose coat is soft and white?"),
    ], Telling.Photos).MovingBy(0, 40, who => Spoken(who switch { "cow" => "Moo!", "donkey" => "Hee-haw!", "goose" => "Honk!", _ => "Baa!" }, who));

    public Node V4()
    {
        // The found picture is a second node that jumps 70 up from .1 to .4 and lands by .7 where
        // it began. Extras such as the cow in the barn are appended to it.
        static Node Hops(string name, Sprite picture, float x, float y, float size, params IEnumerable<IPiece?> with) =>
            Spot(name,
                x, y, size, size,
                Pic(picture, x, y, size),
                [Pic(picture, x, y, size).Moves(x, y + 70, .1f, .3f).Moves(x, y, .4f, .3f), .. with]);
        // The second text of each question must be the name of one of the spots. The farmer
        // doesn't use Hops, because he changes his pose and his spot is taller than wide.
        return new CardQuizPart().LooksFor(Place.Hills,
            [Flat("hay", 560, -290, 300, 150, "#F2C14E", 24), Flat("straw", 560, -250, 300, 16, "#D9A32F", 8), Pic("fence", -700, -215, 330)],
            [
                Hops("barn", barn, -170, 40, 600, Pic("🐄", -170, -80, 190).Comes(.5f)),
                Hops("tractor", "🚜", 330, -40, 300, Pic("💨", 520, -80, 120).Comes(.4f)),
                Spot("farmer", -700, -150, 260, 420,
                    Friend(farmer, -700, size: .85f).Feels(Feeling.Bored),
                    Friend(farmer, -700, Pose.Cheer, .85f)),
                Hops("donkey", donkey, 140, -240, 300, Pic("🌿", 10, -330, 100)),
                Hops("goose", "🪿", 560, -110, 250, Says("Honk!", 690, 110, 300)),
            ],
            ("What can pull and push on the farm?", "tractor"),
            ("Who has two wings?", "goose"),
            ("Who gives the animals their food?", "farmer"),
            ("Who has long ears?", "donkey"),
            ("Where do the animals sleep?", "barn"));
    }

    /// <summary>
    /// Each row has who acts and how, the line, and directions for the rest of the stage. A thing
    /// stays until a later row sends it away: the "honk" of the second row goes in the third, and
    /// the donkey's ears of the fourth go in Feast. The directions spell the farmer's emoji out,
    /// and it has to be the same one as in the constant. "honk" and the animals with cream are
    /// pictures made by Paint.
    /// </summary>
    public Node V5() => Dialogue(
        ("mouse worried comes at -700", "Farmer, where is the goose?", "barn at 0 -10 size 1.75, 👨🏻‍🌾 waters at 690"),
        (farmer + " waters", "She is in the barn.", "honk at 330 250 size .6, mouse surprised"),
        ("mouse listens", "And where is the donkey?", "honk goes, 👨🏻‍🌾 waters"),
        (farmer + " waters", "In the barn, too.", "donkey's ears at 0 160 size .6, mouse laughs"),
        ("mouse knocks at -330", "And the cow, the pig and the horse?", "👨🏻‍🌾 waters"),
        (farmer + " surprised", "All in the barn! Why?", "mouse shy"),
        ("mouse laughs at -700", "There is cake in the barn. It was your cake!", Feast))
        .Speaks(farmer, with: "grandpa");

    // All come out with white noses, and one carries the plate.
    const string Feast = "donkey's ears goes, horse-with-cream at -420 -130 size 1.15, cow-with-cream at -170 -190 size 1.15, pig-with-cream at 80 -240 size .85, "
        + "donkey-with-cream at 285 -140 size 1.1, goose-with-cream at 480 -245 size .75, plate at -300 -270 size .4, 👨🏻‍🌾 laughs";

    /// <summary>
    /// The five words and the five scenes are in the same order. "with" makes a changed copy, so
    /// the words table keeps its own sentences. Things that travel together share distance and
    /// time: donkey, basket and apples all move by -840. The horse runs out on the left by 1.4, is
    /// put back on the right in .02 while out of view, and stops at 2.3, when the dust comes. Pig
    /// and sheep leave at 1.6 and 1.8, just as they reach the barn.
    /// </summary>
    public Node V6() => Shadows(
    [
        words[2] with { Sentence = "It has two big wheels and two small ones." },
        words[4] with { Sentence = "The donkey carries the apples home." },
        words[5] with { Sentence = "The goose goes for a swim." },
        new("horse", "🐎", "The horse can run fast.", ""),
        new("barn", barn, "Good night! The barn is warm.", ""),
    ]).ToldOn(
        OnTheFarm("tractor",
            Pic("🚜", 1300, -80, 620).Moves(60, -80, .2f, 1.2f).Sounds("fx:whoosh", .2f),
            Friend(farmer, -620, Pose.Wave)),
        OnTheFarm("donkey",
            Pic(donkey, 900, -60, 560).Moves(60, -60, .2f, 1.7f),
            Pic("🧺", 920, 90, 240).Moves(80, 90, .2f, 1.7f),
            Pic("🍎", 880, 190, 110).Moves(40, 190, .2f, 1.7f),
            Pic("🍎", 970, 190, 110).Moves(130, 190, .2f, 1.7f)),
        OnTheFarm("goose",
            Scenic.Oval(60, -270, 1300, 210, "#58BFFF", "#3FA6EE"),
            Pic("🪿", 460, -60, 420).Moves(-160, -60, .2f, 4),
            Pic("🐥", 680, -220, 150).Moves(130, -220, .4f, 4),
            Scenic.Oval(60, -310, 1300, 130, "#58BFFF", "#3FA6EE")),
        OnTheFarm("horse",
            Pic("🐎", 1300, -60, 560).Moves(-1300, -60, .3f, 1.1f).Moves(1300, -60, 1.4f, .02f).Moves(0, -60, 1.5f, .8f),
            Pic("💨", 330, -180, 230).Comes(2.3f)),
        OnTheFarm("barn",
            Pic(barn, 60, 0, 720),
            Pic("🐖", -520, -230, 250).Moves(40, -230, .3f, 1.3f).Leaves(1.6f),
            Pic("🐑", 700, -220, 280).Moves(80, -220, .5f, 1.3f).Leaves(1.8f),
            Big("💤", 330, 300, 170).Comes(2)))
    .In(Mood.Evening).WithoutCards(BarnWall(130, 590));

    static Node OnTheFarm(string word, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Farm, Mood.Evening), [.. with, Sign(word, 0, 385, 80)]);

    /// <summary>
    /// The gaps are placed relative to the group, so their y is 0 wherever the wall stands. Its
    /// board takes no touches, because in V8 boxes and cards lie in front of it.
    /// </summary>
    static Node BarnWall(float y, float height) => Group("wall", 0, y, 1840, height,
        [
            new Shape { Color = "#E2574C", Bottom = "#C9433A", Radius = 24, Touchable = false },
            .. SideBySide(9, 200).Select(x => Flat("gap", x, 0, 8, height, "#B93E35", 0)),
        ]);

    public Node V7()
    {
        static (Word, string[]) Riddle(string name, Sprite picture, params string[] lines) =>
            (new(name, picture, $"I'm a {name}!", $"Spell {name}: {string.Join(", ", name.ToCharArray())}."),
                [.. lines, "Who am I? Touch the card!"]);

        return SpellAndTurn(new C3_L02_V7(),
            Riddle("cow", "🐄", "I eat grass.", "You drink my milk."),
            Riddle("pig", "🐖", "I'm pink. I like mud!"),
            Riddle("hen", "hen in a dress", "I have two legs.", "I give you eggs."),
            Riddle("goat", "🐐", "I can climb on the barn.", "I eat flowers, socks and hats!"),
            Riddle("duck", "🦆", "I can swim and I can fly.", "I say quack."));
    }

    public Node V8()
    {
        (string Name, Sprite Picture, string Says, string Line)[] animals =
        [
            ("cow", "🐄", "Moo!", "I can say moo. Who am I?"),
            ("pig", "🐖", "Oink!", "Oink! My tail is short and funny. Who am I?"),
            ("hen", "hen in a dress", "Cluck!", "Cluck! You eat my eggs for breakfast. Who am I?"),
            ("goat", "🐐", "Meh!", "I have two horns, and I climb everywhere. Who am I?"),
            ("duck", "🦆", "Quack!", "Quack, quack! I love rain. Who am I?"),
            ("donkey", donkey, "Hee-haw!", "Hee-haw! Look at my long ears! Who am I?"),
            ("goose", "🪿", "Honk!", "Honk! I'm bigger than a duck. Who am I?"),
            ("horse", "🐎", "Neigh!", "You can ride on me, and I'm very fast. Who am I?"),
            ("sheep", "🐑", "Baa!", "You can make a warm hat from my coat. Who am I?"),
            ("tractor", "🚜", "Brrrm!", "I'm not an animal. I have four wheels. What am I?"),
        ];
        // Holds each row number of animals once, so that the cards lie in another order than the
        // boxes. The first card is the goat, the second the horse. A new animal needs its number
        // here, or it has a box but no card.
        int[] mixed = [3, 7, 0, 9, 5, 2, 8, 4, 1, 6];
        // Each has a box of its own in the barn. There is light in it when somebody is home, and whoever it is says so.
        Node Box(int i) => Group($"box of {animals[i].Name}", (i % 5 - 2) * 315, i < 5 ? 225 : -20, 290, 215,
            new Shape { Color = "#7A4630", Bottom = "#5F3524", Radius = 24, Border = 12, BorderColor = Color.White, Touchable = false },
            Later("Image", Group("", 0, 0, 260, 200,
                new Springy(),
                Flat("light", 0, 0, 266, 191, "#FFE08A", 16),
                Pic(animals[i].Picture, 0, 0, 185).Sounds(Spoken(animals[i].Says, animals[i].Name), .2f))));
        // Cards and their nodes both go by mixed, slots and boxes by animals. The problems have
        // the greeting in front, without an answer, so the riddle of row 0 is problem 1. The ten
        // cards run from -801 to 801 in steps of 178. Boxes stand in two rows of five: row 7, the
        // horse, is at 0, -20.
        var part = new C3_L02_V8
        {
            cards = [.. mixed.Select(i => new Card { _identifier = animals[i].Name, _sprite = animals[i].Picture })],
            cardTransList = [.. mixed.Select((animal, i) => CardNode(animals[animal].Name, 168, 168, -801 + i * 178, -265))],
            slots = [.. animals.Select(a => new Card { _identifier = a.Name })],
            slotTransList = [.. animals.Select((_, i) => Box(i))],
            problems = [Ask("Come into the barn!"), .. animals.Select(a => Ask(a.Line, a.Name))],
        };
        // Wall, boxes and cards follow one another from back to front. They are the very nodes the
        // part holds, so what it does to them is seen here.
        return WithCounter(
            Scene(part, [new Backdrop(Place.Hills, Mood.Evening), BarnWall(105, 560), .. part.slotTransList, .. part.cardTransList]),
            part, GoodNight())
            .Ends("grandpa", "Good night, everybody!");

        // They sing together, run into the barn, and sleep.
        static Node GoodNight()
        {
            // Adding half the size keeps the feet on -330 whatever the size: the cow of 330 is
            // centred at -165, the pig of 230 at -215. Two jumps are over by 1.5, so "at" must not
            // be earlier, or the run to the barn would cut into them. The goose goes last, at 2.3,
            // and is gone by 3.2; the sleeping sign comes at 3.3.
            static Node Goes(Sprite who, float x, float size, float at) => Figure(who, x, -330 + size / 2, size)
                .Moves(x, -270 + size / 2, .2f, .3f).Moves(x, -330 + size / 2, .5f, .3f)
                .Moves(x, -270 + size / 2, .9f, .3f).Moves(x, -330 + size / 2, 1.2f, .3f)
                .Moves(0, -330 + size / 2, at, .9f).Leaves(at + .9f);
            return Page(new Backdrop(Place.Hills, Mood.Night),
                Pic(barn, 0, 50, 800),
                Big("musical-notes #FFD34E", -480, 230, 150).Comes(.4f).Leaves(2.2f),
                Big("musical-notes #FF9EC4", 450, 260, 150).Comes(.8f).Leaves(2.2f),
                Goes("🐄", -640, 330, 1.8f),
                Goes("🐖", -380, 230, 2.1f),
                Goes(donkey, 350, 330, 1.9f),
                Goes("🪿", 560, 230, 2.3f),
                Friend(farmer, 765, Pose.Wave, .8f).Feels(Feeling.Content),
                Big("💤", 60, 400, 190).Comes(3.3f));
        }
    }

    /// <summary>
    /// Runs when the module is loaded, so the names are registered before V5 asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The two numbers say where the nose is in a picture 500 wide, measured from its middle.
        // They fit these pictures only and must be found anew if one changes. The second blob sits
        // 26 up and to the right of the first: for the horse at -164, 121.
        foreach (var (name, picture, x, y) in new (string, Sprite, float, float)[]
        {
            ("horse", "🐎", -190, 95),
            ("cow", "🐄", -205, 75),
            ("pig", "🐖", -195, -10),
            ("donkey", donkey, -160, 85),
            ("goose", "🪿", -140, 150),
        })
            Sprite.Paint($"{name}-with-cream", 512, () => Group("", 0, 0, 500, 500,
                Pic(picture, 0, 0, 500),
                Scenic.Oval(x, y, 84, 66, "#FFFFFF", "#F1E7F6"),
                Scenic.Oval(x + 26, y + 26, 52, 46, "#FFFFFF", "#F6EEFA")));
        // The tail of the speech bubble is a small square turned by 45. The bubble ends at -115
        // and the square is centred at -110, so about half of it sticks out below.
        Sprite.Paint("honk", 512,
            () => Group("", 0, 0, 500, 500,
                Scenic.Box(0, 0, 490, 230, 90, Color.White),
                Scenic.Box(130, -110, 70, 70, 12, Color.White).Turned(45),
                Text("Honk!", 150, 0, 0, 450, 200, weight: 800)));
        // The ears mirror each other, with opposite places and opposite angles. V5 shows them
        // alone, as all that can be seen of the donkey.
        Sprite.Paint("donkey's ears", 512, () => Group("", 0, 0, 500, 500, Ear(-90, 16), Ear(90, -16)));

        static Node Ear(float x, float angle) => Group("ear",
            x, 0, 120, 420, new Shape { Color = "#A88B7D", Bottom = "#8E7265", Radius = 60 },
            Pill("inside", 0, 20, 60, 300, "#E9B9A8")).Turned(angle);
    }
}
