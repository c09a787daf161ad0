using System.Runtime.CompilerServices;
using static Kestova.Camps.Alive;

namespace Kestova.Camps;

/// <summary>Everybody has a costume, and nobody knows the very small ghost with the very big bag. Then it says "Cheep".</summary>
public sealed class C7_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Trick or treat!", "🎃");

    public override Place[] Places =>
    [
        Place.Street, Place.Farm, Place.LivingRoom, Place.Museum, Place.Street, Place.Night, Place.Castle, Place.Street,
    ];

    public override string[] Hosts => ["pip", "mouse", "grandma", "zarir", "rabbit", "owl", "fox", "snail"];

    public override Word[] Words =>
    [
        new("pumpkin", Pumpkin),
        new("ghost", Ghost),
        new("witch", Witch),
        new("costume", Costume),
        new("cobweb", Cobweb),
        new("scary", Scary),
    ];

    public override Phrase[] Phrases => ["Would you like a sweet?", "Yes, please.", ("No, thank you.", "pumpkin")];

    public override Phrase[] Tale => ["A very small ghost knocks at every door.", "Who is it?",  "Then the ghost says \"Cheep!\""];

    const string Pumpkin = "🎃", Ghost = "👻", Witch = "witch", Costume = "costume", Cobweb = "🕸️", Scary = "scary",
        Hat = "witchs-hat", Sheet = "white sheet", PiratesHat = "pirate's hat", Mane = "curly mane", Cat = "🐱";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Witch, 512, () => Group("", 0, 0, 700, 700,
            Pic(Doing("rabbit", Pose.Hold, "🧹"), 0, -120, 640),
            Pic(Hat, 0, 186, 325)));
        Sprite.Paint(Scary, 512, () => Group("", 0, 0, 500, 500,
            Flat("wall", 0, 0, 490, 490, "#FFE08A", 60),
            ShadowOf("🐭", 400).At(50, 50),
            Group("teeth", 50, -60, 0, 0, SideBySide(5, 42).Select(x => Flat("tooth", x, 0, 28, 28, Color.White, 4).Turned(45))),
            Pic("🐭", -80, -170, 130),
            Pic("🔦", -200, -185, 110)));
        Sprite.Paint(Sheet, 512, canvas =>
        {
            const string folds = "M 256 20 Q 420 30 440 220 L 480 470 Q 440 500 400 462 Q 352 506 306 462 " +
                "Q 256 506 206 462 Q 160 506 112 462 Q 72 500 32 470 L 72 220 Q 92 30 256 20 Z";
            Drawn.Fill(canvas, folds, "#FFFFFF", "#BBCBEA");
            Drawn.Line(canvas, "M 150 250 Q 140 350 120 430 M 362 250 Q 372 350 392 430 M 256 290 V 440", "#B4C4E4", 10);
            Drawn.Fill(canvas,
                "M 170 170 A 30 40 0 0 1 230 170 A 30 40 0 0 1 170 170 Z M 282 170 A 30 40 0 0 1 342 170 A 30 40 0 0 1 282 170 Z",
                "#3B4A66", "#24406B");
        });
        Sprite.Paint(PiratesHat, 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 20 370 Q 60 250 130 230 Q 170 90 256 84 Q 342 90 382 230 Q 452 250 492 370 Q 380 320 256 322 Q 132 320 20 370 Z",
                "#4A4F6B", "#23273D");
            Drawn.Line(canvas, "M 30 366 Q 140 318 256 320 Q 372 318 482 366", "#FFC93C", 20);
            ((Sprite)"☠️").Paint(canvas, new(186, 130, 326, 270));
        });
        Sprite.Paint(Mane, 512, canvas =>
        {
            foreach (var i in Enumerable.Range(0, 12))
            {
                var (x, y) = (256 + 150 * MathF.Cos(i * MathF.Tau / 12), 256 + 150 * MathF.Sin(i * MathF.Tau / 12));
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 84} {y} A 84 84 0 0 1 {x + 84} {y} A 84 84 0 0 1 {x - 84} {y} Z"),
                    "#E08A3C", "#B0601F");
            }
            using var nothing = new SkiaSharp.SKPaint { IsAntialias = true, BlendMode = SkiaSharp.SKBlendMode.Clear };
            canvas.DrawCircle(256, 256, 112, nothing);
        });
    }

    static Node Evening(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Evening), with);

    // Somebody in a costume, whose feet are the group's origin.
    static Node InPumpkin(float x, float size = 1, Pose pose = Pose.Stand) => Group("fox in pumpkin", x, Ground, 0, 0,
        Friend("fox", 0, pose, size, 0),
        Pic(Pumpkin, 0, 165 * size, 330 * size));

    static Node AsButterfly(float x, float size = 1, Pose pose = Pose.Dance, float wings = 380) => Group("bear as butterfly", x, Ground, 0, 0,
        Pic("🦋", 0, 300 * size, wings * 1.9f * size),
        Friend("bear", 0, pose, size, 0));

    static Node AsLion(float x, float size = 1.3f, Pose pose = Pose.Cheer) => Group("mouse as lion", x, Ground, 0, 0,
        Pic(Mane, 0, 240 * size, 290 * size),
        Friend("mouse", 0, pose, size, 0));

    static Node AsWitch(float x, float size = 1, Pose pose = Pose.Stand) => Friend("rabbit", x, pose, size, holds: "🧹", wears: Hat);

    static Node Small(float x, float y = -220, float size = 240) => Pic(Ghost, x, y, size);

    static Node[] Door(float x, Node who) =>
    [
        Flat("house", x + MathF.Sign(x) * 250, 90, 1360, 870, "#F0A58E", 0),
        Pic("🪟", x - MathF.Sign(x) * -350, 160, 190),
        Flat("frame", x, 5, 430, 740, "#FFF3D6", 30),
        Flat("door", x, 0, 380, 700, "#FFD98A", 20),
        who,
        Pic(Pumpkin, x + 290, -270, 170),
    ];

    public Node V1() => Story(
        ([("rabbit", "I'm a witch! What are you, Bear?"), ("bear", "A butterfly!")],
            Evening(Place.Street,
                AsWitch(-430, 1.15f),
                AsButterfly(330, 1.05f),
                Pic(Pumpkin, 760, -260, 190))),
        ([("fox", "I'm a pumpkin. I can't see my feet."), ("mouse", "And I'm a lion! Am I scary?")],
            Evening(Place.Street,
                InPumpkin(-350, 1.15f),
                AsLion(380, 1.6f))),
        ([("panda", "Where is Pip?"), ("rabbit", "Perhaps she doesn't like scary things.")],
            Evening(Place.Street,
                Friend("panda", -560, Pose.Think, wears: PiratesHat),
                AsWitch(520),
                Small(-1100).Moves(1100, -230, .5f, 6),
                Pic(Pumpkin, 830, -270, 170))),
        ([(Ghost, "Oooh!"), ("grandma", "Oh, how scary! Would you like a sweet?"), (Ghost, "Yes, please.")],
            Evening(Place.Street,
            [
                .. Door(360, Friend("grandma", 360, Pose.Hold, holds: "🍬").Feels(Feeling.Surprised)),
                Small(-80, -190, 330)
            ])),
        ([(Ghost, "Oooh!"), ("grandpa", "Would you like a sock?"), (Ghost, "No, thank you.")],
            Evening(Place.Street,
            [
                .. Door(-330, Friend("grandpa", -330, Pose.Hold, holds: "🧦")),
                Small(260, -190, 330)
            ])),
        ([("fox", "Who is it?")],
            Evening(Place.Street,
                AsWitch(-760, .95f),
                InPumpkin(-430, 1, Pose.Think),
                Pic("sack", 520, -90, 560).Moves(420, -90, 0, 3),
                Small(60, -210, 230).Moves(-40, -210, 0, 3))),
        ([("zarir", "I know! It's Mouse!"), ("mouse", "I'm a lion, and I'm here!")],
            Evening(Place.Street,
                Friend("zarir", -520, Pose.Point, 1.1f, wears: "🎩"),
                Small(-60),
                AsLion(480, 1.6f, Pose.Shoulders))),
        ([("rabbit", "Then it's Snail!"), ("snail", "No, I'm here. This is my snail costume.")],
            Evening(Place.Street,
                AsWitch(-560, 1.1f, Pose.Stand),
                Small(-120),
                Friend("snail", 430, Pose.Stand, 2.2f).Feels(Feeling.Proud))),
        ([("bear", "What does a ghost say?"), (Ghost, "Oooh! Oooh! … Cheep!")],
            Evening(Place.Street,
                Friend("bear", -380, Pose.Kneel, 1.25f),
                Small(260, -160, 380),
                Pic("🎵", 480, 60, 110).Comes(3.6f))),
        ([("fox", "Cheep?"), ("pip", "Trick or treat!")],
            Evening(Place.Street,
                InPumpkin(-650),
                AsWitch(-290),
                Small(120, -160, 380).Moves(120, 620, 1.3f, .8f),
                Friend("pip", 120, Pose.Cheer, 1.05f).Appears(1.4f),
                Friend("panda", 560, Pose.Shoulders, wears: PiratesHat).Feels(Feeling.Surprised))),
        ([("pip", "There's a sweet for everybody.")],
            Evening(Place.Street,
                Friend("pip", -180, Pose.Point, 1.1f),
                Pic("sack", 160, -190, 360),
                Pic("🍬", 100, 30, 120),
                Pic("🍭", 210, 50, 140),
                InPumpkin(-540, .95f, Pose.Cheer),
                AsLion(-820, 1.1f),
                AsButterfly(520, .95f, Pose.Cheer, 270),
                AsWitch(820, .9f))),
        ([(Ghost, "Oooh!"), ("pip", "But … I'm here! Who is that?")],
            Evening(Place.Street,
                AsWitch(-810, .9f).Feels(Feeling.Scared),
                Friend("bear", -510, Pose.Shoulders, .95f).Feels(Feeling.Scared),
                Friend("pip", -190, Pose.Shoulders).Feels(Feeling.Scared),
                Friend(Cat, 430, Pose.Wave).Appears(4.6f),
                Small(430, -110, 480).Moves(800, -300, 4.5f, .7f).Turns(-80, 4.5f, .7f))))
        .Speaks(Ghost, with: "pip");

    public Node V2() => NameThem(
    [
        Taught("pumpkin", "The farmer's biggest orange ball."),
        Taught("ghost", "Two eyes in a white sheet."),
        Taught("witch", "She parks her broom at the door."),
        Taught("costume", "Today I'm somebody else."),
        Taught("cobweb", "A cobweb is a spider's washing line."),
        Taught("scary", "Look at the lamp. It's only a mouse!"),
    ], tells: true).In(Mood.Evening);

    static Node Guest(string who, float x = 150, Pose pose = Pose.Stand, Sprite? holds = null, Sprite? wears = null, float size = .95f) =>
        Friend(who, x, pose, size, -180, holds, wears);

    public Node V3()
    {
        var part = new C7_L17_V3().Then("Knock, knock! What do you say?");
        var scene = Offer.Choose(part, Place.LivingRoom, "Yes, please.", "No, thank you.",
            new("Would you like a sweet?", AsOne(Big("🍬", 150, 90, 400)),
                "Here you are. It's as red as your nose!",
                [Guest("jun", 150, Pose.Cheer), Pill("nose", 150, 160, 54, 54, "#F2344A"), Big("🍬", 470, 60, 230)],
                "Then the ghost can eat it. Gulp!", [Big(Ghost, 150, 80, 460), Pic("🍬", 150, 10, 130).Grows(.1f, .6f, .8f).Leaves(1.4f)]),
            new("Would you like some pumpkin soup?", AsOne(Big("soup", 100, 60, 400), Pic(Pumpkin, 480, 60, 250)),
                "Mmm! Now you have an orange moustache.",
                [Guest("mei", 150, Pose.Cheer), Pill("moustache", 118, 135, 80, 30, "#FF8A3D"), Pill("moustache", 182, 135, 80, 30, "#FF8A3D")],
                "Bear takes two plates, then.",
                [Guest("bear", 150, Pose.Cheer, size: .85f), Big("soup", -220, -10, 280), Big("soup", 520, -10, 280)]),
            new("Would you like a spider for your hat?", AsOne(Big("🕷️", 20, 80, 330), Big("🎩", 380, 60, 330)),
                "She's called Susan, and she tickles.", [Guest("jun", 150, Pose.Laugh, wears: "🎩"), Pic("🕷️", 240, 260, 130).Moves(80, 260, .3f, 2)],
                "Susan waves and sits down on Fox.",
                [Guest("fox", 150, Pose.Shoulders).Feels(Feeling.Surprised), Pic("🕷️", 600, 330, 150).Moves(150, 280, .3f, 1.2f)]),
            new("Would you like to fly with the witch?", AsOne(Big(Witch, 150, 90, 480)),
                "Hold on! There's a cat at the back.",
                [
                    Group("flight", -500, 60, 0, 0,
                            Pic("🧹", 0, -40, 430).Turned(-55),
                            Friend("rabbit", -110, Pose.SitOnTheGround, .62f, -50, wears: Hat),
                            Friend("jun", 60, Pose.SitOnTheGround, .55f, -50),
                            Pic("🐈‍⬛", 210, 30, 150))
                        .Moves(560, 170, 0, 3.5f),
                    Pic("🌙", 600, 300, 160),
                ],
                "She sends you a postcard from the moon.", [Postcard(Place.Space, "Hello from the moon!", 150, 90, 640)]),
            new("Would you like a cobweb on your door?", AsOne(Pic("🚪", 80, 70, 460), Big(Cobweb, 440, 90, 300)),
                "Now you can catch letters with it.",
                [
                    Pic("🚪", 150, 70, 460),
                    Pic(Cobweb, 150, 90, 360),
                    Pic("✉️", 600, 300, 130).Moves(110, 150, .2f, .8f),
                    Pic("💌", -400, 200, 130).Moves(200, 30, .8f, .8f),
                ],
                "The spider packs her suitcase.", [Big("🕷️", -20, 60, 300).Moves(430, 60, 1, 2), Pic("🧳", 220, -30, 220).Moves(650, -30, 1, 2)]),
            new("Would you like to be a ghost?", AsOne(Big(Sheet, 150, 80, 460)),
                "Hello? Where are you?",
                [Pic("🧢", 150, 260, 190), Pic("👟", 90, -130, 120), Pic("👟", 210, -130, 120), Guest("fox", -300, Pose.Think, size: .85f)],
                "Good. Then we can see your smile.", [Guest("mei", -20, Pose.Cheer), Guest("jun", 330, Pose.Cheer)]));
        // They come when the question has been heard.
        var panel = part.btnsPanel = part.quizPanel!.Add(Later(Group("buttons", 0, 0, 0, 0)));
        foreach (var button in part.btnsList) button.MoveUnder(panel);
        return scene.In(Mood.Evening);
    }

    public Node V4() => Quizzes.TapAndTell(Staging.Theatre,
    [
        Taught("costume", "My costume is made of an old curtain.", "Put it on, and you are a pirate. What is it?"),
        Taught("cobweb", "There's a cobweb between the two lamps.", "It's thinner than hair, and a spider made it."),
        Taught("witch", "The witch can't find her other shoe.", "Who needs no car and no bus? She has a broom!"),
        Taught("pumpkin", "Cut a nose and a mouth into the pumpkin.", "It smiles at the door, and there's a candle in it."),
        Taught("ghost", "The ghost is ironing its best sheet.", "It goes through walls, and it says \"Boo!\""),
        Taught("scary", "The cellar is a bit scary without a light.", "It makes your hair stand up. Which word is it?"),
    ]);

    public Node V5() => Song("pip,rabbit", "owl",
        ("Would you like a sweet? Yes, please, yes, please!",
            Evening(Place.Street,
                Friend("grandma", -480, Pose.Hold, 1.1f, holds: "🍭"),
                Friend("pip", 130, Pose.Cheer, 1.2f),
                Friend("jun", 560, Pose.Hold, 1.05f, holds: "🍬"))),
        ("Would you like a pumpkin with a face of cheese?",
            Evening(Place.Street,
                Pic(Pumpkin, -180, -100, 520),
                Pic("🧀", -180, -130, 200),
                Pic("💨", 130, 60, 170),
                Friend("fox", 480, Pose.Nose, 1.15f).Feels(Feeling.Yucky))),
        ("No, thank you, no, thank you, give it to the cat!",
            Evening(Place.Street,
                Friend("pip", -620, Pose.Shoulders, 1.1f),
                Pic(Pumpkin, -500, -230, 250).Moves(120, -230, .4f, 2),
                Friend(Cat, 480, Pose.Shoulders, 1.15f).Feels(Feeling.Yucky, 2))),
        ("The witch has a spider, and it sleeps in her hat!",
            Page(new Backdrop(Place.Hills, Mood.Night),
                Friend("rabbit", -60, Pose.Dance, 1.15f, wears: Hat),
                Pic("🕷️", 20, 270, 110),
                Pic("💤", 190, 350, 140),
                Pic("🌙", 620, 300, 230))),
        ("Costumes for rabbits, costumes for bears,",
            Evening(Place.Street,
                AsWitch(-430, 1.15f, Pose.Stand),
                AsButterfly(130, 1.05f),
                AsLion(640, 1.4f))),
        ("And one little ghost who is floating down the stairs!",
            Page(new Backdrop(Place.Castle, Mood.Evening),
            [
                .. Enumerable.Range(0, 5).Select(i => Flat("stair", -600 + i * 210, -330 + (4 - i) * 60, 220, 130 + (4 - i) * 120, "#B9A7D6", 12)),
                Small(-600, 340, 230)
                    .Moves(-390, 200, .3f, .5f).Moves(-180, 90, .8f, .5f)
                    .Moves(30, -30, 1.3f, .5f).Moves(420, -220, 1.8f, .7f),
                Friend("rabbit", 740, Pose.Laugh)
            ])));

    public Node V6() => Shadows(
    [
        Taught("pumpkin", "A round head without a neck."),
        Taught("ghost", "A bed sheet on its way to school."),
        new("witch's hat", Hat, "A black mountain with a belt.", ""),
        Taught("cobweb", "Lace, but sticky."),
        new("bat", "🦇", "An umbrella that can fly.", ""),
    ]);

    public Node V7() => Dialogue(
            (Ghost, "Would you like some soup, Fox?", "fox comes"),
            ("fox happy bows", "Yes, please."),
            ("fox worried thinks", "I can't see it.", "plain-bowl at 0 -210 size .8"),
            (Ghost, "Of course not. It's ghost soup!"),
            ("fox eats 🥄", "Mmm … it's very … light."),
            (Ghost, "Would you like some more?"),
            ("fox tired shoulders", "No, thank you, I'm … empty.", "plain-bowl goes"),
            (Ghost, "My guests always go home early."),
            ("fox happy 🥪", "Would you like half of this?", Ghost),
            (Ghost, "Oh! Food that you can see!", "🥪 at -470 -110 size .45, fox eats 🥪"))
        .Speaks(Ghost, with: "panda");

    sealed record Dressed(string Costume, Sprite Picture, string Who, string Line, string Reply, string Hint, Func<Node> Look);

    static Node Party(string who, Pose pose = Pose.Cheer, Sprite? holds = null, Sprite? wears = null) =>
        Friend(who, 0, pose, SizeOf(who), 0, holds, wears);

    static float SizeOf(string who) => who == "mouse" ? 1.05f : .74f;

    static Node Together(params Node[] look) => AsOne(look);

    static readonly Dressed[] costumes =
    [
        new("pumpkin", PictureOf("pumpkin"), "fox", "Fox wants to be round and orange.", "He rolls down the street!", "Round and orange: that's a pumpkin.",
            () => Together(Party("fox"), Pic(Pumpkin, 0, 118, 250))),
        new("white sheet", Sheet, "mouse", "Mouse wants to say \"Boo!\" and float.", "Boo! How scary!", "A ghost wears a white sheet.",
            () => Together(Pill("ear", -95, 300, 110, 110, "#CFC6DE"), Pill("ear", 95, 300, 110, 110, "#CFC6DE"), Pic(Sheet, 0, 160, 310))),
        new("witch's hat", Hat, "rabbit", "Rabbit has a broom. What does she put on?", "Her ears fit in!", "The black hat is for the witch.",
            () => Party("rabbit", Pose.Stand, "🧹", Hat)),
        new("wings", "🦋", "bear", "Bear wants to sit on a flower.", "Poor flower!", "A butterfly needs wings.",
            () => Together(Pic("🦋", 0, 180, 390), Party("bear", Pose.Dance))),
        new("pirate's hat", PiratesHat, "panda", "Panda is looking for gold at sea.", "Ahoy, Captain Panda!", "A pirate has a hat for the wind.",
            () => Party("panda", Pose.Point, wears: PiratesHat)),
        new("lion's mane", Mane, "mouse", "Again! Mouse wants to be the king of the animals.", "Roar! Squeak! Roar!", "The lion has long hair round his face.",
            () => Together(Pic(Mane, 0, 250, 330), Party("mouse", Pose.Shout))),
        new("cook's hat", "cooks-hat", "bear", "Bear would like to cook for all of us.", "It's soup with honey.", "A cook's hat is tall and white.",
            () => Party("bear", Pose.Hold, "soup", "cooks-hat")),
        new("space helmet", "space-helmet", "fox", "Fox wants to hop on the moon.", "Three, two, one … hop!", "There's no air up there. He needs the helmet.",
            () => Party("fox").OnFace(Pic("space-helmet", 0, 0, 0), -.04f, 1.08f)
                .Moves(0, 70, 0, .4f).Moves(0, 0, .4f, .4f).Moves(0, 70, .9f, .4f).Moves(0, 0, 1.3f, .4f)),
        new("crown", "👑", "rabbit", "Rabbit dreams of a castle.", "Good evening, Queen Carrot!", "A queen has a crown.",
            () => Party("rabbit", Pose.Hold, "🥕", "👑")),
        new("red nose", "🔴", "panda", "Panda wants to make everybody laugh.", "Ha, ha! It squeaks!", "A clown has a red nose.",
            () => Party("panda").OnFace(Pic("🔴", 0, 0, 0), .1f, .2f)),
    ];

    // Five friends stand in the street, and each gets two costumes.
    public Node V8()
    {
        string[] friends = ["fox", "mouse", "rabbit", "bear", "panda"];
        Node Stands(string who, int i)
        {
            var plain = Friend(who, 0, Pose.Stand, SizeOf(who), 0);
            return Group(who, -330 + i * 275, -155, 262, 470, new Shape { Color = Color.Clear },
                Group("", 0, -235, 0, 0, plain),
                Later("right", Group("", 0, -235, 0, 0, costumes.Index().Where(c => c.Item.Who == who)
                    .Select(c => Named($"{c.Index}", AsOne([new Follows { before = plain }, new PopUp(), c.Item.Look()]))))),
                WrongSign(190)).At(-330 + i * 275, 80);
        }
        Node[] places = [.. friends.Select(Stands)];
        var part = new C7_L17_V8 { needShowDraggedItem = true };
        var scene = LookFirst.ThenDrag(part, Place.Street, [], [.. costumes.Select(c => (c.Costume, c.Picture))], [], places,
            [.. costumes.Select(c => Ask(c.Line, $"{c.Costume},{c.Who}", c.Hint).Reply(c.Reply))]);
        part.slotItemsList = places;
        // At the left a house grows.
        foreach (var (i, item) in part.dragItemsList.Index()) item.Parent!.Position = new(-450 + 145 * i, -255);
        return WithCounter(scene, part, Grows.House).In(Mood.Evening);
    }
}
