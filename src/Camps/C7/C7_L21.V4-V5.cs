/*
 * Makes two guessing games about people who work at night, and the figures they need. A name such
 * as baker links the parts: it picks the figure or shape, names the spot that shows it, and is
 * given to the QuestionPage as the answer, so it must be spelt the same in each place. V4 joins
 * five questions to six told pages that hold the answers. V5 puts six riddles in front of dark
 * windows. There a local variable carries the moment of lighting from Asks into the picture, so
 * the picture has to be built after that variable is set.
 */
using static Kestova.Camps.StreetClock;

namespace Kestova.Camps;

// Pip wants to help everybody who works at night, and everybody has more work then.
public sealed partial class C7_L21
{
    // Everybody with what they work with.
    static Node Crew(string who, float x, Pose pose = Pose.Hold, float size = .84f, float y = Ground) => who switch
    {
        "baker" => Friend(BakerHead, x, pose, size * .92f, y, "🥖"),
        "guard" => Friend(GuardHead, x, pose, size * .88f, y, "🔦", Cap).Dressed("#3D5A98", "#2B3D66"),
        "lorry driver" => Friend(DriverHead, x, pose, size, y, "scenery/steering wheel"),
        "astronomer" => Friend(AstronomerHead, x, pose, size, y, pose == Pose.Hold ? "🔭" : null),
        "nurse" => AsNurse(x, pose, size, y, "🍼"),
        "firefighter" => Friend("👩🏻‍🚒", x, pose, size * .95f, y, "🪜"),
        "fisherman" => Friend("grandpa", x, pose, size, y, "net"),
        "cleaner" => Friend("👱🏻‍♀️", x, pose == Pose.Hold ? Pose.Sweep : pose, size, y).Dressed("#58B884", "#3F7A8A"),
        "pilot" => Friend("👨🏻‍✈️", x, pose, size * .95f, y, "✈️"),
        _ => Friend("👮🏻", x, pose, size * .95f, y, "whistle"),
    };

    /// <summary>
    /// Gives a figure for the line of choices. It starts from Crew and then swaps what two of them
    /// hold, so a change to what the guard or the fisherman carries in Crew doesn't show here.
    /// </summary>
    static Node Waiting(string who, float x, float size)
    {
        // The pose is left out, so it is Pose.Hold: that gives the astronomer her telescope and
        // turns the cleaner's pose into Sweep. Crew still applies its own factor, so a baker asked
        // for at .86 comes out at .86 × .92 = .79. A name without a case of its own, also a
        // misspelt one, falls to Crew's last case and becomes the police officer.
        var one = Crew(who, x, size: size);
        // This has to follow Crew, which has already put a torch or a net there. The figure must
        // carry an Actor, or the assignment throws.
        if (who is "guard" or "fisherman") one.Get<Actor>()!.Holds = who == "guard" ? TorchInHands : NetInHands;
        return one;
    }

    /// <summary>
    /// One name picks the figure and labels the spot, so the two can't drift apart. The spot is 550
    /// high and its middle lies 275 above Ground, half of that, so its lower edge is on the ground
    /// where the figure stands.
    /// </summary>
    static Node Chosen(string who, float x) => Spot(who, x, Ground + 275, 320, 550, Waiting(who, x, .86f));

    /// <summary>
    /// Keeps Pip's usual size of .9 and the ground as defaults, so a page gives them only where Pip
    /// is nearer, smaller or up on something.
    /// </summary>
    static Node Pip(float x, Pose pose, float size = .9f, float y = Ground, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds);

    /// <summary>
    /// The questions rest on the told pages: the baker asleep at noon, the guard's football at two,
    /// the cornflakes at four, the clouds at six and the white shoes at eight. Whoever changes an
    /// hour or a deed in one list has to change it in the other. The last told page, at ten, has no
    /// question.
    /// </summary>
    public Node V4()
    {
        // Each entry holds the question, the answer, the street with three to choose from, and the
        // reply, and Then adds the close picture. The answer must be one of the three names given
        // to InTheStreet, because the spots get their names from there.
        QuestionPage[] asked =
        [
            new QuestionPage("Who snores at noon?", "baker", InTheStreet(Mood.Day, "baker", "guard", "lorry driver"), "<by=grandpa>Pip, please! It's my night.")
                .Then(Close(Place.Bedroom, Friend(BakerHead, -240, Pose.SleepInBed, 1.2f), Pip(560, Pose.Drum, 1.35f))),
            new QuestionPage("Whose son plays football?", "guard", InTheStreet(Mood.Day, "nurse", "lorry driver", "guard"), "Goal! That's my boy!")
                .Then(Close(Place.Park, Worker(GuardHead, -440, Pose.Cheer, 1.1f), Friend("👦🏻", 0, Pose.Jump, 1.05f).Feels(Feeling.Laughs), Pic("🥅", 510, -60, 800), Pip(480, Pose.SitOnTheGround, 1).Feels(Feeling.Surprised), Pic("⚽", 690, -260, 180))),
            new QuestionPage("Cornflakes at four! Who is that?", "lorry driver", InTheStreet(Mood.Day, "baker", "lorry driver", "nurse"), "<by=dad>Pip! Get out of my cornflakes!")
                .Then(Close(Place.Kitchen, Friend(DriverHead, -400, Pose.Eat, 1.3f, holds: "🥣"), Clock(4, 0, 0, 330, 230), Pip(385, Pose.Cheer, .95f, 0).Meant(), Pic("cornflakes", 410, -150, 700))),
            new QuestionPage("Who doesn't like clouds?", "astronomer", InTheStreet(Mood.Evening, "lorry driver", "guard", "astronomer"), "<by=grandma>Go away, clouds! I can't work!")
                .Then(Close(Place.Hills, Mood.Evening, Friend(AstronomerHead, -260, Pose.Cry, 1.05f), Pic("🌧️", -260, 360, 420).Comes(.2f), Pip(430, Pose.Shelter, 1.25f))),
            new QuestionPage("Who has white shoes and a long night?", "nurse", InTheStreet(Mood.Night, "nurse", "astronomer", "guard"), "Are you ill, Pip? No, you're just tired.")
                .Then(Close(Place.Hospital, Mood.Night, Glow(230, 100, 1900), Pip(-330, Pose.SleepInBed, 1.6f), AsNurse(400, Pose.Hush, 1.3f))),
        ];
        // Who is found does something else.
        foreach (var one in asked.SelectMany(page => page.Spots)) one["waits"].Name = "sel";
        // The questions are passed before the told pages, and their spots have been renamed by
        // then. Each told page is a pair of its spoken lines and its picture, and the pages run on
        // through the day from noon to ten.
        return ToldThenTapped.OnPages(new C7_L21_V4 { rightAudio = "fx:right" }, Place.Park, "mum", asked,
            ([("owl", "It's noon. The baker is asleep in his hat.")],
                Page(Place.Bedroom,
                    Clock(12, 0, -660, 230, 250),
                    Friend(BakerHead, 60, Pose.SleepInBed, 1.25f))),
            ([("owl", "At two the guard plays football with her son.")],
                Page(Place.Park, OnAPost(2, -680, 230, 250), Worker(GuardHead, 480, Pose.Kick, 1.1f), Friend("👦🏻", -300, Pose.Jump, 1.05f))),
            ([("owl", "The lorry driver eats breakfast at four in the afternoon.")],
                View(Place.Kitchen, 1.4f, -100, 40, Clock(4, 0, -660, 200, 300), Friend(DriverHead, 60, Pose.Eat, 1.5f, -480, "🥣"), Pic("cornflakes", 640, -160, 480))),
            ([("owl", "At six the astronomer cleans her glasses. It's cloudy!")],
                View(Place.Hills, Mood.Evening, 1.3f, 100, 60,
                    Pic("☁️", -560, 170, 620).Moves(-420, 170, 0, 3),
                    Pic("☁️", 620, 230, 700).Moves(500, 230, 0, 3),
                    Friend(AstronomerHead, 0, Pose.Hold, 1.3f, -450, "👓").Feels(Feeling.Sad))),
            ([("owl", "The nurse puts on her white shoes at eight.")],
                Page(Place.Hospital, Mood.Night, Clock(8, 0, -680, 230, 250), Friend(Nurse, 0, Pose.Hold, 1.15f, holds: Dyed("👟", "#FFFFFF")).Dressed(shoes: "#F7A8C4"), Friend("pip", 520, Pose.Hold, .9f, holds: Dyed("👟", "#FFFFFF")))),
            ([("owl", "At ten they say good morning to each other. Everybody laughs.")],
                Page(Place.Street, Mood.Night,
                    Friend(BakerHead, -640, Pose.Laugh, .9f),
                    Worker(GuardHead, -320, Pose.Laugh, .88f),
                    Friend(DriverHead, 0, Pose.Laugh, .98f),
                    Friend(AstronomerHead, 330, Pose.Laugh, .98f),
                    AsNurse(680, Pose.Wave, .98f).Feels(Feeling.Laughs))));
    }

    /// <summary>
    /// Sets the choices 600 apart around the middle: i * 600 - 600 gives -600, 0 and 600 for three
    /// names. With a fourth the row would no longer be centred, as that one would land at 1200.
    /// </summary>
    static Node InTheStreet(Mood hour, params string[] three) => View(Place.Street, hour, 1.25f, 0, 50, three.Select((who, i) => Chosen(who, i * 600 - 600)));

    /// <summary>
    /// Each riddle keeps its picture as a function and not as a finished node, because the picture
    /// depends on how long the first clue is. Asks works out that time and only then calls the
    /// function. The Then pictures don't depend on it and are built at once with the table.
    /// </summary>
    public Node V5()
    {
        // It's dark at first. With the second line the lights go on, and three stand before them.
        var second = 0f;
        // Three boxes on the same middle: a white frame, a dark pane, and a lit pane that covers
        // the dark one from the given second on. The panes are 376 wide in a frame of 420, which
        // leaves 22 of frame on either side. The time is read when Pane runs, so a later change of
        // the variable doesn't reach a finished window.
        Node Pane(float x, Color light) => AsOne(
            Box(x, -40, 420, 660, 24, "#FFFFFF", "#C9BEDC"), Box(x, -40, 376, 616, 12, "#3A3468", "#2A2550"), Box(x, -40, 376, 616, 12, light.Lighter(.5f), light.Lighter(.1f)).Appears(second));
        // Puts a window and the black shape in front of it into one spot, so that both belong to
        // the same choice. The name also selects the picture called shape of a and the name, so
        // each name used in a row needs such a picture.
        Node Before(string who, float x, Node? light)
        {
            // Cars are as long as people are tall.
            var (size, middle) = who is "lorry driver" or "taxi driver" ? (370, .32f) : (500, .46f);
            // The middle of the shape is raised by a share of its size, to set people and cars on
            // about the same floor: a person is at -310 + 500 × .46 = -80, a car at -310 + 370 ×
            // .32 = -192. The shape appears at the same second as the lit pane, since before that
            // it would show against the dark window.
            return Spot(who, x, -60, 400, 540, AsOne(light, Pic($"shape of a {who}", x, -310 + size * middle, size).Lit(Color.Black).Appears(second)));
        }
        // The places are 450 apart and a spot is 400 wide, so 50 stays free between neighbours.
        // Zip stops at the shorter list, so a fourth name would vanish without an error.
        Node[] Row(Func<float, Node?> light, params string[] three) => [.. three.Zip(new[] { -290f, 160, 610 }, (who, x) => Before(who, x, light(x)))];
        // Pip and the thought bubble stand at -760, left of the row, whose first spot reaches from
        // -490 to -90. They aren't in a spot, so they are no choice.
        static Node Wonders(Pose pose) => AsOne(Oval(-760, 235, 330, 270, "#FFFFFFE8"), Oval(-720, 70, 56, 42, "#FFFFFFE8"), Pic("❓", -760, 235, 190), Pip(-760, pose, .78f));
        // What stands behind them tells nothing.
        Node Behind(Color wall, Color light, Pose pose, params string[] three) =>
            View(Place.Street, Mood.Night, 1.25f, 0, 50, [Wall(160, 1440, wall), .. Row(x => Pane(x, light), three), Wonders(pose)]);

        (string Name, string Voice, string Reply, string[] Clues, Func<Node> Asked, Node Then)[] riddles =
        [
            ("baker", "grandpa", "A warm roll for you!", ["My hands are white, and my oven is red.", "I start work when you dream."],
                () => Behind("#8A6FA8", "#F7BE55", Pose.Think, "lorry driver", "baker", "guard"),
                Close(Place.Kitchen, Mood.Night, Glow(-500, 0, 2000), Friend(BakerHead, -330, Pose.Hold, .98f, holds: "🥐"), Pip(330, Pose.Beg, 1.4f))),
            ("guard", "mum", "Click! All the doors are shut.", ["I walk and walk, but I never go far.", "I say good night to every door."],
                () => Behind("#5F8FA8", "#FFE9A3", Pose.Listen, "guard", "astronomer", "lorry driver"),
                Close(Place.Museum, Mood.Night, Darkness(.3f), Pic("🚪", 480, 10, 800).Floating(), Torchlight(-180, 20, 800), Crew("guard", -330, Pose.Hold, 1.1f), Pip(760, Pose.Hush, 1))),
            ("lorry driver", "dad", "Honk, honk! Can you carry one?", ["I sit all night, and I still see ten towns.", "There are twenty tonnes of flour behind me."],
                () => Behind("#7F9A6F", "#FFE0B0", Pose.Listen, "nurse", "taxi driver", "lorry driver"),
                Close(Place.Street, Mood.Night, Torchlight(-260, -180, -900), Lorry(250, 1.05f), Pip(-560, Pose.Carry, 1.3f, holds: "flour"))),
            ("astronomer", "grandma", "Nine million and one …", ["I need a dark sky.", "I count, and I never finish."],
                () => Behind("#A8766F", "#FFD9A0", Pose.Think, "taxi driver", "baker", "astronomer"),
                Close(Place.Hills, Mood.Night, Pic("🌕", -560, 250, 330), Friend(AstronomerHead, 330, Pose.UseATelescope, 1.4f), Pip(-330, Pose.Count, 1.3f), Pic("⭐", -130, 380, 150), Pic("⭐", 720, 330, 190))),
            ("nurse", "mum", "Sleep well. You're better already.", ["I walk on soft shoes.", "I bring water and a smile."],
                () => Behind("#6F9A80", "#CFE8F7", Pose.Ask, "baker", "nurse", "astronomer"),
                Close(Place.Hospital, Mood.Night, Glow(330, 100, 1900), Pip(-330, Pose.SleepInBed, 1.5f), AsNurse(400, Pose.Hold, 1.3f, holds: "🥛"))),
            ("taxi driver", "dad", "Here we are. Have a good trip!", ["\"To the station, please!\"", "My car is yellow, and it waits in the rain."],
                () => Behind("#7A80B0", "#9CC3E6", Pose.Promise, "taxi driver", "guard", "lorry driver"),
                Close(Place.Station, Mood.Night | Mood.Rain, Torchlight(-780, -200, -500), Taxi(-330, .9f), Pip(360, Pose.Wave, 1.2f), Pic("🧳", 700, -200, 320))),
        ];
        // The same question stands on all the pages and is also given to the part, as text and as
        // speech. What tells the riddles apart is the clues.
        const string who = "Who is it?";
        // The data follows the order of the riddles, and text and speech are both made from Clues,
        // so the two lists have the same length and order.
        var part = new C7_L21_V5 { who_str = who, who_clip = Spoken(who), data = [.. riddles.Select(r => new C7_L21_V5_Data { strs = r.Clues, clips = Spoken(r.Clues) })] };
        // The pages are made inside the function given to By, one after the other. Each call of
        // Asks sets the shared second anew and uses it up before the next one starts.
        var scene = By(part, () => AskOnPages(Place.Night, "owl", [.. riddles.Select((_, i) => Asks(i))]));
        // Cards and riddles are matched by position, so this comes after the scene is made and
        // relies on the cards being in the riddles' order. The reply is spoken by the voice named
        // in the riddle, not by the owl who asks.
        foreach (var (card, r) in part.cards.Zip(riddles)) card._rightaudio = Spoken(r.Reply, r.Voice);
        return scene;

        // Turns the riddle at this index into a page. It has a side effect, as it overwrites
        // second, so its steps can't be reordered.
        QuestionPage Asks(int i)
        {
            var r = riddles[i];
            second = 1 + .06f * r.Clues[0].Length;
            // Asked has to be called here, after the line above. Called earlier, it would take the
            // time of the riddle before, or 0 for the first one, and the shapes would show too
            // soon.
            return new QuestionPage(who, r.Name, r.Asked(), r.Reply).Then(r.Then);
        }
    }

    // With a roof.
    static Node Wall(float x, float width, Color color) => AsOne(Box(x, -10, width, 960, 0, color.Lighter(.12f), color.Darker(.2f)), Box(x, 455, width + 80, 130, 26, "#7A3F5C", "#57294A"));
}
