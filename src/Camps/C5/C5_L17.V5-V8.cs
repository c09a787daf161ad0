/*
 * Holds four exercises about the parts of animals, with Duck turning up in each of them. V5 asks
 * for the animal that has a part, V6 for the word that fits a sentence, V7 for the part that
 * solves a problem, and V8 lets the parts be dragged back to their owners. Beast and Who serve V5,
 * while the others keep their helpers as local functions. A right answer changes the scene in one
 * of two ways: a new landscape covers everything before it, or an Instead marker takes one node
 * away.
 */
namespace Kestova.Camps;

// Whatever somebody has, Duck has it next.
public sealed partial class C5_L17
{
    /// <summary>
    /// Makes one animal that can be chosen, standing on the floor. What is given as found appears
    /// when it is the right one. With nothing given, the same picture is used again, so a wrong
    /// animal looks the same afterwards.
    /// </summary>
    static Node Beast(string name, Sprite look, float x, float size, params IEnumerable<IPiece?> found)
    {
        // Everything below uses the enlarged size, while callers give the smaller one: an elephant
        // of 600 becomes 708.
        size *= 1.18f;
        // A picture is placed by its middle, so it is lifted by nearly half its size to bring the
        // feet to the floor. For 708 that is -430 + 332.76, or -97.24. With .47 instead of .5 the
        // lower edge sinks a little below -430.
        var y = -430 + size * .47f;
        // All wait at one size, and Duck isn't larger than an elephant.
        var area = size * (name == "duck" ? 1.35f : .95f);
        // The area is for waiting, and the picture inside keeps its own size. Duck at 430 gets 430
        // * 1.18 * 1.35, about 685, and an elephant at 600 gets about 673, so the two areas nearly
        // match although the animals don't.
        return Spot(name, x, y, area, area, Pic(look, x, y, size), found.Any() ? found : [Pic(look, x, y, size)]);
    }

    // Three animals. Who is right has the place for himself, until Duck comes.
    static Node Who(Place place, Mood mood, string right, Sprite look, float size, (string Name, Sprite Look, float X, float Size) one, (string Name, Sprite Look, float X, float Size) other, params IEnumerable<IPiece?> then) =>
        View(place, mood, 1.4f, 0, 50, Beast(one.Name, one.Look, one.X, one.Size), Beast(other.Name, other.Look, other.X, other.Size),
            Beast(right, look, (one.X + other.X) / 2 > 200 ? -500 : (one.X + other.X) / 2 < -200 ? 560 : 40, size, [Landscape(new(place, mood), 1.4f, 0, 50), .. then]));

    /// <summary>
    /// Who places the right animal by the middle of the other two. With -620 and 590 the middle is
    /// -15, so it stands at 40; with 60 and 600 it is 330, so it goes to -500; with -620 and -120
    /// it is -370, so it goes to 560. Its landscape comes first among the found pieces and hides
    /// the animals that were wrong. The shark's page does this by hand, as it needs the sea in
    /// front. A by= mark gives an answer to the voice that V1 lends the same animal.
    /// </summary>
    public Node V5() => AskOnPages(Place.Hills, "bear",
        // Each of them stands where one of the others is at home.
        new("What has a trunk?", "elephant", Who(Place.Desert, Mood.Day, "elephant", "🐘", 600, ("camel", "🐫", -620, 560), ("crab", "🦀", 590, 440),
            Stands("🐘", -330, 860).Wobbles(4, .1f), Pic("💦", -720, 230, 330).Comes(.2f), AsAnElephant(480, 640)), "That's my trunk. And who's that?"),
        new("What has two humps?", "camel", Who(Place.Jungle, Mood.Day, "camel", "🐫", 700, ("duck", "🦆", 60, 430), ("elephant", "🐘", 600, 580),
            Stands("🐫", -380, 860), AsACamel(440, 700)), "<by=grandpa>I have two humps on my back. And Duck has two, as well!"),
        // Everybody bathes.
        new("What has a fin?", "shark", View(Place.Sea, Mood.Day, 1.4f, -100, 50, Beast("camel", "🐫", 640, 620), Beast("octopus", "🐙", 80, 560),
            Spot("shark", -480, -130, 700, 460, Pic("🦈", -480, -95, 720),
                Landscape(Place.Sea, 1.4f, 0, 50), Pic("🦈", -420, -60, 900).Bobs(0, 40, .3f), AsAShark(480, 0, 620)), Sea(-240)), "That's my fin! Two sharks? Oh, Duck!"),
        new("What has two claws?", "crab", Who(Place.River, Mood.Day, "crab", "🦀", 520, ("elephant", "🐘", -620, 620), ("duck", "🦆", -120, 440),
            Stands("🦀", 460, 660).Wobbles(8, .1f), AsACrab(-360, 660)), "Careful! I have two claws. Snip, snap!"),
        new("What has very long feathers?", "peacock", Who(Place.Zoo, Mood.Day, "peacock", Peacock, 590, ("elephant", "🐘", -600, 600), ("crab", "🦀", 590, 440),
            Stands(Peacock, -400, 840), Duck(440, -160, 620, "feathers of 🦚", .12f, .28f, 1.1f, behind: true)), "Do you like my feathers? Duck does!"),
        new("What has a yellow beak?", "duck", Who(Place.Beach, Mood.Evening, "duck", "🦆", 540, ("camel", "🐫", -600, 660), ("crab", "🦀", 640, 430),
            Duck(0, -90, 820).Bobs(0, 60, .1f), Pic("🎵", -560, 330, 230).Comes(.3f), Pic("🎵", 560, 360, 200).Comes(.5f)), "<by=mouse>Quack! At last, something of my own!"));

    /// <summary>
    /// The word in square brackets is the gap, and it has to be the same as the answer after it and
    /// the first argument of Read. The boards are spread into the view last, after the scene they
    /// stand in.
    /// </summary>
    public Node V6()
    {
        // The words are sorted, so the place of the right one tells nothing by itself: "fin" with
        // "beak, claw" comes third, and "claw" with "fin, hump" comes first. The separator is a
        // comma with a space; without the space two words would stay on one board.
        static IEnumerable<Node> Read(string right, string others, params IReadOnlyList<IPiece?> happens) => Boards(right, [.. others.Split(", ").Append(right).Order()], happens);
        // bread, climber and polite are each used twice, in the view and in the Instead that takes
        // them away, and both must be the same object. The swimmer needs no Instead, because a
        // fresh landscape covers him.
        Node swimmer = Pic(Doing("jun", Pose.Swim), -420, -60, 560), bread = AsOne(Pic("🍞", -530, -210, 400), Duck(60, -90, 720)),
            climber = Friend("mouse", 200, Pose.Climb, .9f, -330).Meant(), polite = Friend("rabbit", -560, Pose.Point, 1.2f, -430).FacingRight();
        return AskOnPages(Place.Beach, "mei",
            new("Swim, Jun! A shark is coming. Look out for its [fin]!", "fin",
                View(Place.Beach, Mood.Day, 1.4f, 0, 50,
                    [swimmer, Pic("❓", 200, 100, 330), Sea(-230), .. Read("fin", "beak, claw", Landscape(Place.Beach, 1.4f, 0, 50),
                        Friend("jun", -500, Pose.Run, 1.3f, -430).Feels(Feeling.Scared), AsAShark(130, -170, 560))]), "A fin! Everybody out of the water!"),
            new("Duck has lost something soft and light. It's a [feather].", "feather",
                View(Place.Hills, Mood.Evening, 1.5f, 0, 50, [Duck(-300, -130, 660),
                    .. Read("feather", "beak, claw", Pic(Feather, 130, 130, 260).Moves(330, -60, .1f, .8f).Moves(60, -330, .9f, .9f))]), "The feather is falling very, very slowly."),
            new("Duck can smell the bread. He's opening his [beak].", "beak",
                View(Place.Kitchen, Mood.Day, 1.5f, 100, 50, [bread, .. Read("beak", "claw, feather", new Instead { of = bread }, Friend("🦆", 0, Pose.Cheer, 1.6f, -430).AtIt(), Pic("biscuit crumbs", -500, -350, 330))]), "Snap, snap! Duck is hungry."),
            new("Mouse wants to slide. She's climbing up the [hump].", "hump",
                View(Place.Desert, Mood.Day, 1.4f, 0, 50,
                    [Stands("🐫", -140, 860), climber, .. Read("hump", "feather, beak", new Instead { of = climber }, Friend("mouse", 15, Pose.Cheer, .75f, 160).Feels(Feeling.Laughs).Meant().Moves(230, -260, .5f, .8f))]),
                    "Mouse is sliding down the hump. Whee!"),
            new("<by=rabbit>Nice to meet you, Crab! Give me your [claw].", "claw",
                View(Place.Island, Mood.Day, 1.5f, 0, 50,
                    [polite, Stands("🦀", 120, 620), .. Read("claw", "fin, hump", new Instead { of = polite },
                        Friend("rabbit", -560, Pose.Jump, 1.1f, -360).Feels(Feeling.Surprised), Pic("⭐", -260, 130, 230).Comes(.1f))]), "Don't shake hands with a claw!"));
    }

    // Each of them is good for something. Feet stand above the words.
    public Node V7()
    {
        // The floor is at -215 here, not at the usual -430. Who uses the same number, so animals
        // and people stand on one line.
        static Node Low(Sprite animal, float x, float size) => Stands(animal, x, size, -215);
        // Inside V7 this hides the method Who that V5 uses. Dad is drawn a little smaller than the
        // others.
        static Node Who(string who, float x, Pose pose, Feeling feels) => Friend(who, x, pose, who == "dad" ? 1 : 1.1f, -215).Feels(feels);
        // The stone comes after the cord and covers its lower end at 330, -130. The upper end,
        // 222, 153, meets the balloon that the page puts at 330, 300, so move both together. When
        // the string is cut, the next scene leaves Held out and draws the stone alone.
        static Node Held() => AsOne(Cord("#3F8FF0", 12, new(330, -130), new(222, 153)), Pic("🪨", 330, -120, 230));
        // Each entry gives the place, the right part, the problem, the reply, and the scene before
        // and after. The second scene is built anew, so whatever should stay is repeated with the
        // same numbers, such as the armchair at 60, 45 and Duck at -580, -50; otherwise it would
        // jump.
        return Wanted.OnPages(
            (new(Place.Farm), "beak", "Knock, knock! The chick wants to come out.", "Crack! A beak can open an egg.", AsOne(Pic("🥚", 0, 50, 520), Duck(-620, -60, 340)), AsOne(Pic("🐣", 0, 70, 560).Bobs(0, 50, .1f), Duck(-620, -60, 340))),
            (new(Place.Park), "claw", "The balloon wants to fly. Cut the string!", "Snip! Goodbye, balloon.", AsOne(Low("🦀", -330, 460), Held(), Pic("🎈", 330, 300, 380)),
                AsOne(Low("🦀", 60, 500).Wobbles(10, .1f), Pic("🪨", 400, -120, 230), Duck(330, 60, 330).Moves(130, 160, .2f, 1), Pic("🎈", 330, 300, 330).Moves(460, 380, .2f, 1))),
            (new(Place.LivingRoom), "feather", "Dad is asleep. Let's tickle him!", "A … a … achoo! Good morning, Dad.", AsOne(Pic("armchair", 60, 45, 600), Friend("dad", 60, Pose.Sit, .88f, -132).Feels(Feeling.Asleep), Pic("💤", 400, 380, 190), Duck(-580, -50, 360)),
                AsOne(Pic("armchair", 60, 45, 600), Who("dad", 60, Pose.Sneeze, Feeling.Sneezes), Pic(Feather, -170, 150, 300).Moves(560, 330, .3f, .8f), Duck(-580, -50, 360))),
            (new(Place.Desert), "hump", "Mouse is tired. Where can she sit?", "Between two humps! Hold on, Mouse.", AsOne(Who("mouse", -400, Pose.Shrug, Feeling.Tired), Low("🐫", 330, 640)),
                AsOne(Friend("mouse", 118, Pose.Cheer, .6f, 190).Meant().Feels(Feeling.Laughs), Low("🐫", 0, 700).Moves(0, 120, 0, .1f))),
            (new(Place.Beach), "fin", "What's that in the water? Is it Duck again?", "A fin! It's a real shark, with Duck's beak.", AsOne(Pic(Doing("fox", Pose.Swim), -330, 60, 520), Pic("❓", 400, 230, 230), Sea(-110)),
                AsOne(Friend("fox", -640, Pose.Shrug, 1, -190).Feels(Feeling.Scared), Pic("🦈", 200, 30, 860), Pic("beak of 🦆", -135, -45, 230), Sea(-110))));
    }

    /// <summary>
    /// One table drives the ten rounds: each row gives the home, the animal, the request, three
    /// wrong parts, the thanks and what Duck does at the end. The five hiding places are used
    /// twice, by i % 5, so the elephant and the monkey both sit behind the present. A new row needs
    /// an animal that isn't there yet, because the name of its goal is made from it.
    /// </summary>
    public Node V8()
    {
        // All hide, in each room behind something else. Who is whole again is at home, and Duck has something of it, too.
        (Backdrop Where, string Animal, string Line, string Others, string Thanks, Node Then)[] animals =
        [
            (new(Place.Jungle), "🐘", "Give the elephant its trunk.", "hump of 🐫,tail of 🐒,beak of 🦆", "Toot! Now Duck is wet.", AsOne(Waits(), Pic("💦", -600, -40, 300))),
            (new(Place.Desert), "🐫", "Give the camel its two humps.", "fin of 🦈,claws of 🦀,ears of 🐇", "Two humps! Duck has the best seat.", Pic("🦆", 165, 285, 250)),
            (new(Place.Sea), "🦈", "The shark needs its fin.", "beak of 🦆,ears of 🐇,tail of 🐒", "The shark has its fin again. Swim, Duck, swim!", Waits().Moves(-560, 0, .2f, 1.6f)),
            (new(Place.Island), "🦀", "The crab can't pinch. Where are its claws?", "horn of 🐐,trunk of 🐘,fin of 🦈", "Snip, snap! Oh, Duck's feathers!",
                AsOne([Waits(), .. new[] { 0, 1, 2 }.Select(i => Pic(Feather, -560, -200, 170).Moves(-660 + i * 130, 130 - i * 70, .2f, .7f))])),
            (new(Place.River), "🦆", "The duck is hungry. Where is its beak?", "tail of 🐒,hump of 🐫,horn of 🐐", "Quack! At last Duck can eat.", Pic("🍞", -560, -210, 300)),
            (new(Place.Forest), "🐒", "Give the monkey its long tail.", "fin of 🦈,feathers of 🦚,trunk of 🐘", "Whee! Duck likes bananas, too.", AsOne(Waits(), Pic("🍌", -560, 60, 230).Moves(-560, -90, .2f, .5f))),
            (new(Place.Garden), "🐝", "The bee can't fly. It needs its wings.", "ears of 🐇,beak of 🦆,claws of 🦀", "Bzzz! Fly away, Duck!", Waits().Moves(-420, 300, .2f, 1.2f)),
            (new(Place.Meadow), "🐇", "The rabbit can't hear you. Where are its ears?", "claws of 🦀,wing of 🐝,feathers of 🦚", "Not so loud, Duck! The rabbit can hear you.", AsOne(Waits(), Pic("🎵", -520, 80, 200))),
            (new(Place.Snow), "🦚", "The bird is cold! Where are its feathers?", "trunk of 🐘,horn of 🐐,ears of 🐇", "Now the bird is warm, and Duck has a scarf.", AsOne(Waits(), Pic("🧣", -605, -215, 120))),
            (new(Place.Mountains), "🐐", "Give the goat its horns.", "tail of 🐒,fin of 🦈,beak of 🦆", "Boing! Goodbye, Duck!", Waits().Moves(-430, 270, .3f, .8f).Turns(360, .3f, .8f)),
        ];
        // The trunk has a picture of its own, and the other parts are named by a text such as
        // "beak of 🦆". The list of wrong parts below makes the same exception, so the trunk looks
        // the same whether it is right or wrong.
        static Sprite Part(string animal) => animal == "🐘" ? AnimalParts.Trunk : $"{AnimalParts.PartOf(animal)} of {animal}";
        // Makes a new duck at each call, so one row can send him off without moving him in
        // another. The bread at the river and the first feather of the crab start from about the
        // same spot.
        static Node Waits() => Pic("🦆", -560, -210, 300);
        // It hides until it has its part again, and then it jumps for joy.
        static Node Guest(Backdrop home, string animal, (Place Room, Sprite Thing, float Eyes) hiding, Node then)
        {
            const float size = 760;
            // What lives in the sea is in the sea.
            var water = animal == "🦈" ? Sea(-110).At(100, 0) : null;
            // The eyes come before the thing, so it covers what is below its edge. The present is
            // 680 high around -20 and ends at 320, and eyes at 310 just look over it; flatter
            // things need a lower number, such as 160 for the basket. The node is kept because
            // Instead has to name it below.
            var hides = AsOne(Pic("👀", 40, hiding.Eyes, 260), Pic(hiding.Thing, 40, -20, 680));
            // The order makes the picture: the landscape covers the room, then come Duck's part
            // and the whole animal, and the sea is last so that it lies over the shark. For others
            // water is null. The goal is centred at -100, -40 and its contents are measured from
            // there, so At(100, 40) brings the landscape back to the middle.
            return LookFirst.Goal($"guest {animal}", -100, -40, 900, 800, hides, AsOne(Landscape(home, 1.3f, 0, 50).At(100, 40), then, Group("whole", 0, 0, size, size, new Picture(AnimalParts.Whole(animal)), new Springy(), new Instead { of = hides }), water));
        }
        (Place Room, Sprite Thing, float Eyes)[] hiding = [(Place.Party, "🎁", 310), (Place.Kitchen, "🧺", 160), (Place.LivingRoom, "🥁", 265), (Place.Bedroom, "📦", 300), (Place.Party, "🎂", 240)];
        var part = new C5_L17_V8 { needRepeatQuizQuestion = true }.Then("Can you help them? Give everything back.");
        // Two scenes come before the rounds. The first lays out seven parts in rows of four: the
        // first at -230, -260, the fourth at 760, -260, and the fifth, in the upper row, at -70,
        // -30. In each round the right part is the first of the four pictures. The wrong ones are
        // split at the comma and not trimmed, so a space after a comma in the table would become
        // part of a picture's name.
        return WithCounter(DragsOnPages.Of(part, Place.Party,
            [
                ("pip", "Oh dear! What is all this?", View(Place.Party, Mood.Day, 1.4f, 0, 50,
                [
                    Friend("pip", -730, Pose.Shrug, 1.1f, -430).Feels(Feeling.Surprised), Duck(590, 270, 300),
                    .. new[] { "🐫", "🦈", "🐘", "🦀", "🐒", "🦚", "🐇" }.Select((animal, i) => Pic(Part(animal), -230 + i % 4 * 330 + i / 4 * 160, -260 + i / 4 * 230, 340)),
                ])),
                ("pip", "The elephant has no trunk, and the camel has no humps!", View(Place.Party, Mood.Day, 1.5f, 0, 50, Stands(AnimalParts.Without("🐘"), -430, 780), Stands(AnimalParts.Without("🐫"), 430, 800))),
            ],
            [.. animals.Select((a, i) => (Ask(a.Line, "", "Not that one! Look again.").Reply(a.Thanks, "pip"), new Backdrop(hiding[i % 5].Room), Guest(a.Where, a.Animal, hiding[i % 5], a.Then),
                (Sprite[])[Part(a.Animal), .. a.Others.Split(',').Select(other => other == "trunk of 🐘" ? AnimalParts.Trunk : (Sprite)other)]))]),
            part, View(Place.Party, Mood.Evening, 1.3f, 0, 50, Dances(Stands("🐘", -660, 520), 0), Dances(Stands("🐫", 720, 540), 1), Dances(AsACrab(-120, 430), 0), Dances(Stands(Peacock, 330, 520), 1)))
            .Ends("pip", "Now everybody can dance!");

        // Eight hops, .8 apart. Beat 0 starts them at 0 and ends with 5.6, beat 1 runs from .4 to
        // 6, so one pair is up while the other comes down.
        static Node Dances(Node animal, int beat)
        {
            // Each hop is added to the result of the one before; without the assignment the loop
            // would rely on Bobs changing the node in place.
            for (var i = 0; i < 8; i++) animal = animal.Bobs(0, 45, beat * .4f + i * .8f);
            return animal;
        }
    }
}
