using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Out of Zarir's hat comes a scarf that never ends, and every hobby is done at full size.
public sealed partial class C7_L06
{
    static readonly Vector2[] way =
        [new(-770, -150), new(-700, -40), new(-600, -130), new(-520, -260), new(-390, -320), new(-230, -295), new(-70, -325), new(90, -295), new(250, -325), new(420, -295), new(600, -325)];

    /// <summary>So many scarves are knotted together and run along the ground.</summary>
    static Node Scarf(int all, bool grows = false) => AsOne(
    [
        .. Enumerable.Range(0, all).Select(i =>
        {
            var (from, to) = (way[i], way[i + 1]);
            var (along, middle) = (to - from, (from + to) / 2);
            var piece = Box(middle.X, middle.Y, along.Length() + 26, 78, 34, Strong[i % Strong.Length].Lighter(.3f), Strong[i % Strong.Length]).Turned(MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
            return grows && i == all - 1 ? AsOne(piece).Comes(.2f) : piece;
        }),
        .. way.Skip(1).Take(all).Select((at, i) => Oval(at.X, at.Y, 54, 60, Strong[i % Strong.Length].Lighter(.1f), Strong[i % Strong.Length].Darker(.1f))),
        Hat(-760, -240, 330),
    ]);

    static Node Look(string what, float x) => what switch
    {
        "hobby" => AsOne(Friend("jun", x, Pose.Hold, 1, holds: "⚽"), Pic("📖", x - 190, -290, 170), Pic("🎨", x + 190, -280, 180)),
        "take photos" => Friend("panda", x, Pose.Hold, .95f, holds: "📷"),
        "bake" => Friend("bear", x, Pose.Hold, .88f, holds: "dough", wears: "cooks-hat"),
        "collect shells" => AsOne(Friend("snail", x - 110, Pose.Stand, 1), Pic("open-box", x + 130, -230, 250), Pic("🐚", x + 100, -130, 110).Floating(), Pic("🐚", x + 170, -130, 110).Floating()),
        "gardening" => AsOne(Friend("mouse", x + 60, Pose.Plant, 1.05f), Pic("🪴", x - 190, -250, 190)),
        "magic trick" => Friend("zarir", x, Pose.Hold, .95f, holds: "🎩"),
        "paint" => Friend("rabbit", x, Pose.Paint, .85f),
        "read" => Friend("owl", x, Pose.Read, .95f),
        "swim" => AsOne(Oval(x, -270, 540, 170, "#8AD9FC", "#3D9BE0"), Friend("fox", x, Pose.Swim, .8f, -240).Meant()),
        _ => Friend("pip", x, Pose.Sing, 1),
    };

    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "hobby" => [Friend("jun", x, Pose.Cheer, 1), Pic("⚽", x, 240, 170).Floating().Bobs(0, 60, .1f), Pic("📖", x - 190, -290, 170), Pic("🎨", x + 190, -280, 180), Pic("❤️", x + 190, 200, 170).Floating().Comes(.3f)],
        "take photos" => [Friend("panda", x, Pose.TakeAPhoto, .95f), Pic("✨", x - 250, 130, 230).Floating().Comes(.1f).Leaves(.5f).Comes(.8f)],
        "bake" => [Pic("oven", x + 130, -170, 350), Friend("bear", x - 100, Pose.Hold, .85f, holds: "🎂").Feels(Feeling.Proud)],
        "collect shells" => [Friend("snail", x - 110, Pose.Laugh, 1), Pic("🐚", x + 130, 230, 150).Floating().Moves(x + 130, -100, .1f, .5f), Pic("open-box", x + 130, -230, 250)],
        "gardening" => [Friend("mouse", x + 90, Pose.Water, 1.05f), Pic("🌹", x - 170, -170, 340)],
        "magic trick" => [Friend("zarir", x, Pose.Cheer, .95f), Pic("💐", x + 170, 130, 230).Floating().Comes(.1f), Pic("🪙", x - 130, 120, 110).Floating()],
        "paint" => [Friend("rabbit", x, Pose.Paint, .85f), Pic("🌈", x - 210, 150, 300).Floating().Comes(.1f)],
        "read" => [Friend("owl", x, Pose.Read, .95f).Feels(Feeling.Asleep), Pic("💤", x + 140, 200, 200).Floating()],
        "swim" => [Oval(x, -270, 540, 170, "#8AD9FC", "#3D9BE0"), Friend("fox", x, Pose.Swim, .8f, -240).Meant().Bobs(0, 40, .1f), Pic("🐸", x + 190, -150, 150).Floating().Bobs(0, 60, .3f)],
        _ => [Friend("pip", x, Pose.Sing, 1).Bobs(0, 50, .1f), Pic("🎶", x + 170, 190, 230).Floating()],
    };

    // Whatever somebody's hobby is, Rabbit is in it.
    public Node V2()
    {
        static Node Rabbit(float x, float y, float size = 1) => Friend("rabbit", x, Pose.Cheer, size, y).Meant().Moves(x, y + 40, .1f, .4f);
        return MissingWords.Ask(new NamedHere(), Place.Playground,
            new("Smile! Click! Panda likes to …", "take photos", "bake, gardening", "Click! But who is that?", new(Place.Garden), done =>
            [
                Friend("panda", -520, done ? Pose.Point : Pose.TakeAPhoto, 1.1f).FacingRight(),
                done ? AsOne(Box(160, 40, 560, 640, 24, "#FFFFFF", "#EFE6D6"),
                    Group("photo", 160, 70, 490, 510, new Mask { Radius = 14 }, Box(0, 0, 490, 510, 0, "#BFE9FF", "#8FD3F5"),
                        Friend("rabbit", 0, Pose.Ears, 1.5f, -560).Feels(Feeling.Laughs))) : Pic("🦋", 160, 60, 300).Floating().Bobs(0, 50, .2f),
            ]),
            new("Flour, eggs and a hot oven. Bear likes to …", "bake", "take photos, collect shells", "Oh! This cake has ears.", new(Place.Kitchen), done =>
            [
                Friend("bear", -560, done ? Pose.Shoulders : Pose.Hold, 1.05f, holds: done ? null : "dough", wears: "cooks-hat"),
                done ? AsOne(Rabbit(130, -190, .95f), Pic("🎂", 130, -130, 560)) : Pic("oven", 130, -80, 540),
            ]),
            new("Snail walks along the beach and looks down. She likes to …", "collect shells", "bake, gardening", "The biggest shell says hello!", new(Place.Beach), done =>
            [
                Friend("snail", -520, done ? Pose.Laugh : Pose.Run, 1.5f).FacingRight(),
                done ? AsOne(Rabbit(90, -260), Pic("🐚", 130, -160, 560)) : AsOne(Pic("🐚", 130, -250, 230), Pic("🐚", 380, -270, 170), Pic("🐚", -110, -290, 150)),
            ]),
            new("Dirty hands and red tomatoes. Mouse's hobby is …", "gardening", "bake, magic trick", "Pull, Mouse! That isn't a carrot.", new(Place.Garden), done =>
            [
                done ? AsOne(Rabbit(200, -420, 1.1f),
                    AsOne(Enumerable.Range(0, 7).Select(i => Oval(200, -280, 70, 56, "#9A6A42", "#6B4632").Moves(-130 + i * 110, 130 + i % 3 * 90, .1f, .5f)))) : AsOne(Pic("🌿", 200, -110, 480).Floating(),
                        Pic("🍅", 90, -60, 140).Floating(), Pic("🍅", 300, -20, 150).Floating(), Pic("🍅", 210, -170, 140).Floating()),
                Oval(200, -330, 680, 250, "#9A6A42", "#6B4632"),
                done ? Friend("mouse", -430, Pose.Pull, 1.4f).AtIt().FacingRight() : Friend("mouse", -430, Pose.Water, 1.4f).FacingRight(),
            ]),
            new("Abracadabra! What comes out of the hat? It's a …", "magic trick", "hobby, gardening", "Flowers! And where is Rabbit?", new(Place.Theatre), done =>
            [
                done ? AsOne(Friend("rabbit", -330, Pose.Hush, .95f), Friend("zarir", -560, Pose.Shoulders, 1.05f)) : Friend("zarir", -520, Pose.Cheer, 1.1f),
                done ? Pic("💐", 180, 90, 460).Floating().Comes(.1f) : null,
                Hat(180, -210, 500),
            ]),
            new("Photos, cakes, shells: you do it because it's fun. It's your …", "hobby", "magic trick, bake", "Rabbit's hobby is hide-and-seek!", new(Place.Playground), done => done
                ? [Friend("panda", -620, Pose.Laugh, .9f), Friend("rabbit", -160, Pose.Cheer, 1.02f).Bobs(0, 60, .2f), Friend("bear", 330, Pose.Laugh, .9f)]
                : [Friend("panda", -600, Pose.Hold, .95f, holds: "📷"), Friend("snail", -160, Pose.Stand, 1.1f), Pic("🐚", -70, -280, 150), Friend("bear", 320, Pose.Hold, .95f, holds: "🎂")]));
    }

    public Node V4()
    {
        static QuestionPage Asked(Place place, float zoom, string line, string answer, string reply, params string[] three) => new(line, answer,
            View(new(place), zoom, 0, 40, three.Zip(new float[] { -600, 10, 620 }, (what, x) => Spot(what, x, -60, 560, 640, Close(Look(what, x / 1.25f)), what == answer ? [Close([.. Plays(what, x / 1.25f)])] : []))), reply);
        static Node Close(params Node[] who) => AsOne(who).Sized(1.25f).At(0, 70);
        static ((string, string)[], Node) Told(string line, Place place, params Node[] with) => ([("snail", line)], View(new(place), 1.4f, 0, 40, with));
        return AskOnPages(new LookThenTap(), Place.Park, "snail",
            Asked(Place.Garden, 1.2f, "Look at the bird! Shh … click! What do I do?", "take photos", "Stand still and smile!", "bake", "take photos", "gardening"),
            Asked(Place.Kitchen, 1.3f, "The oven is hot, and the cake goes in.", "bake", "Now we wait and smell.", "bake", "collect shells", "magic trick"),
            Asked(Place.Beach, 1.2f, "We walk on the beach and look down all the time.", "collect shells", "Plop! Number one hundred.", "gardening", "take photos", "collect shells"),
            Asked(Place.Farm, 1.3f, "It begins with seeds and ends with soup.", "gardening", "A rose for Mouse!", "magic trick", "gardening", "bake"),
            Asked(Place.Theatre, 1.2f, "Nobody knows how he does it.", "magic trick", "Flowers! And where is the hat?", "magic trick", "take photos", "gardening"),
            Asked(Place.Park, 1.3f, "Painting, football, reading: what is each of them?", "hobby", "You can have one, or three.", "bake", "collect shells", "hobby"))
            .LooksFirst(
                Told("Stand still and smile!", Place.Garden, Friend("panda", -330, Pose.TakeAPhoto, 1.2f), Friend("rabbit", 400, Pose.Cheer, 1)),
                Told("When we bake, the whole house smells of apples.", Place.Kitchen, Pic("oven", 360, -80, 540), Friend("bear", -330, Pose.Hold, 1.15f, holds: "🥧"), Pic("🍎", 0, -265, 190), Pic("🍏", -30, -310, 170), Pic("💨", 330, 290, 260).Floating()),
                Told("We collect shells every summer, and the box gets heavy.", Place.Beach, Pic("open-box", -230, -110, 520), Pic("🐚", -310, 100, 190).Floating(),
                    Pic("🐚", -160, 110, 190).Floating(), Friend("rabbit", 400, Pose.Push, 1).AtIt().Feels(Feeling.Effort)),
                Told("Grandpa likes gardening, and he talks to his tomatoes.", Place.Garden, Friend("grandpa", -300, Pose.Whisper, 1.15f).FacingRight(), Pic("🍅", 200, -190, 300), Pic("🍅", 460, -190, 300)),
                Told("In his magic trick a card flies away.", Place.Theatre, Friend("zarir", -230, Pose.Cheer, 1.15f), Pic("🃏", 130, 30, 230).Floating().Moves(560, 330, .4f, 1.6f).Turns(360, .4f, 1.6f)),
                Told("You can have one hobby, or three.", Place.Park, Friend("fox", 0, Pose.Read, 1.1f), Pic("⚽", -430, -220, 270), Pic("🎨", 430, -200, 300)));
    }

    // At night everybody has lost something. What the torch finds is at work already.
    public Node V7()
    {
        var night = SearchWithTorch(
        [
            new("camera", "📷", "Click! A photo of the night.", "Panda is looking for his third eye. Click!"),
            new("cupcake", "🧁", "Small, sweet and soon gone.", "Bear baked it. It's small and sweet."),
            new("shell", "🐚", "Listen, it whispers.", "Snail found it on the beach. The sea is in it."),
            new("potted plant", "🪴", "It's growing in the dark!", "Mouse waters it every morning."),
            new("top hat", "🎩", "There you are, Rabbit!", "Rabbit sleeps in it. Shh!"),
        ], Place.CampSite)
        .Placed(("camera", -760, -190, 340), ("cupcake", -440, -200, 300), ("shell", -130, -200, 320), ("potted plant", 130, -190, 320), ("top hat", 720, -190, 400));
        // Whoever has lost it comes into the light and takes it.
        (string, Node) Taken(string thing, params Node[] by) => (thing, AsOne([
            new Instead { of = night.AllBelow<InTheDark>().First(dark => dark.Node.Parent!.Name == thing).Node }, Pic("soft light", 0, 30, 760).Floating(), .. by.Select(one => one.Shining())]));
        night.Add(AsOne(Pic("soft light", 425, -90, 1000).Floating(), Pic("campfire", 405, -200, 360).Floating()));
        return night.InTheLight(
            Taken("camera", Friend("panda", 0, Pose.TakeAPhoto, .9f, -170).Meant()),
            Taken("cupcake", Friend("bear", 0, Pose.Eat, .85f, -170, "🧁").Meant()),
            Taken("shell", Friend("snail", -30, Pose.Laugh, 1.1f, -170).Meant(), Pic("🐚", 110, -110, 170)),
            Taken("potted plant", Friend("mouse", 0, Pose.Hold, 1.2f, -170, "🪴").Meant()),
            Taken("top hat", Friend("rabbit", 0, Pose.Cheer, .85f, -90).Meant(), Hat(0, -80, 330)));
    }

    public Node V8()
    {
        (string Line, string Answer, Place Place, string[] Three)[] asked =
        [
            ("Smile, please!", "take photos", Place.Park, ["read", "take photos", "gardening"]),
            ("Your coin is behind my ear!", "magic trick", Place.Theatre, ["magic trick", "read", "bake"]),
            ("We need a brush and a lot of blue.", "paint", Place.Classroom, ["sing", "collect shells", "paint"]),
            ("Take a spade and plant a rose.", "gardening", Place.Garden, ["take photos", "gardening", "read"]),
            ("La, la, la! Again, and louder!", "sing", Place.SchoolYard, ["sing", "bake", "magic trick"]),
            ("Flour on the nose, a cake in the oven.", "bake", Place.Kitchen, ["paint", "gardening", "bake"]),
            ("One more page, and then I must sleep.", "read", Place.Library, ["sing", "read", "take photos"]),
            ("After the wave there are new ones in the sand.", "collect shells", Place.Sea, ["collect shells", "sing", "paint"]),
            ("Up and down in the water, like a frog.", "swim", Place.Beach, ["magic trick", "gardening", "swim"]),
            ("What is the word for things that we do for fun?", "hobby", Place.Playground, ["hobby", "bake", "sing"]),
        ];
        var quiz = AskOnPages(Place.Theatre, "zarir", [.. asked.Select((a, i) =>
        {
            var scarf = Scarf(i);
            return new QuestionPage(a.Line, a.Answer, View(new(a.Place), 1.2f + i % 3 * .12f, i % 2 * 100, 40,
            [
                scarf,
                .. a.Three.Zip(new float[] { -270, 230, 720 }, (what, x) => Spot(what, x, -90, 470, 520, Look(what, x), what == a.Answer ? [new Instead { of = scarf }, Scarf(i + 1, grows: true), .. Plays(what, x)] : [])),
            ])).Then(View(new(a.Place, i % 3 == 1 ? Mood.Evening : Mood.Day), 1.7f, i % 2 * 200 - 100, 60, AsOne(Plays(a.Answer, 0)).Sized(1.45f).At(i % 2 * 300 - 150, 120)));
        })]);
        // Who hangs at its other end?
        return WithCounter(quiz, View(new(Place.Theatre), 1.2f, 0, 40, Scarf(10), Friend("rabbit", 640, Pose.Cheer, 1.1f, -330).Bobs(0, 40, .3f), Friend("zarir", -260, Pose.Pull, 1.15f).AtIt().FacingRight().Feels(Feeling.Surprised)))
            .Ends("rabbit", "Surprise! I'm at the other end.");
    }
}
