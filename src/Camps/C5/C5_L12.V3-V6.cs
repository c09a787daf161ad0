/*
 * Builds the activities V3 to V6 of the wedding lesson, and the helpers that stage a guest in a
 * crowd of three. V3 shows who wears which colour, lets the rain take the colours away and asks
 * for them back; V4 is a talk in pictures; V5 shows somebody who lacks a thing and then has it; V6
 * sets riddles about wrapped parcels. V3 rests on the order of the guests table and on Guest,
 * which can draw the same person coloured or pale. Calls, Waits and Invited turn short strings
 * such as "mei pink" into figures, and V8 builds its questions from them.
 */
namespace Kestova.Camps;

// The rain takes the colours, the presents are opened, and everybody dances.
public sealed partial class C5_L12
{
    /// <summary>
    /// Story pages come first and painting questions after them, all tied to one part. The part has
    /// to exist before the pots and the figures are made, because their click handlers are bound to
    /// it.
    /// </summary>
    public Node V3()
    {
        const float feet = -245;
        // Sorted, the colours are blue, brown, green, pink, red, yellow. Brush, pots, click
        // numbers and answers all read this one array, so pink is 3 in each of them; a second
        // ordering would make the right pot count as wrong.
        string[] paints = [.. guests.Select(g => g.Colour).Order()];
        var part = new C5_L12_V3
        {
            wrongSignTrans = WrongSign(170),
            brushTrans = Brush(paints).At(745, -215),
        }.Then("The rain has washed all the colours away! Take the brush. Let's paint!");
        part.colorPaletteTrans = Group("pots", 0, -60, World.Width, World.Height, Pots(paints).Select((pot, i) => pot.Calls(part.ClickColor, i)));

        // Two stand there with each question: who is asked for, and somebody else who is pale; at last Jun is. Mouse falls into the pot.
        (string Who, string Thing, string Colour)[] all = [.. guests, ("jun", "trousers", "green")];
        // Both arrays index into all and are read in pairs: question 0 shows grandma (0) with fox
        // (1). A guest stands beside only before his own turn, so that his colour is still
        // missing; by question 5 the other five have been asked, and jun (6) has to help out.
        // Values in asked must stay within 0 to 5, since the question text is looked up in guests,
        // which has no jun.
        int[] asked = [0, 5, 2, 4, 1, 3], beside = [1, 3, 4, 1, 3, 6];
        // Where the asked guest stands. The other one gets 70 - x, which swaps the two spots: 70 -
        // (-330) = 400 and 70 - 400 = -330.
        float[] places = [-330, 400, 400, -330, 400, -330];
        // Makes one clickable figure: pale at first, with the coloured, cheering version and a
        // splashed Mouse held back under the name "right". The number is what a click reports, so
        // it must equal the figure's index in quizItemsList.
        Node Pale(int guest, float x, int number)
        {
            var (who, thing, colour) = all[guest];
            // Counted from the group's own x, 35 - x puts Mouse at 35 on the page, halfway between
            // -330 and 400, whichever side the guest is on.
            var between = Friend("mouse", 35 - x, Pose.Jump, .75f, feet - 130).Dressed(paint(colour), paint(colour), hands: paint(colour)).Feels(Feeling.Laughs);
            // The group sits at y = 130, so feet - 130 brings the shoes back down to feet on the
            // page. The clear shape draws nothing, yet gives the group a body of its own.
            return Group($"{who}'s {thing}", x, 130, 520, 640,
                new Shape { Color = Color.Clear }, Guest(who, "pale", 0, 1.06f, feet - 130), Later("right", AsOne(Guest(who, colour, 0, 1.06f, feet - 130).Does(Pose.Cheer, .3f), between)))
                .Calls(part.ClickItem, number);
        }
        // Colours for Mouse after the fall. Brown has no arm and comes from the default, so a
        // misspelt colour turns brown without any error.
        static Color paint(string colour) => colour switch { "blue" => Color.Blue, "yellow" => Color.Yellow, "green" => Color.Green, "pink" => "#FF9CC0", "red" => Color.Red, _ => brown };
        Node[] right = [.. asked.Select((guest, i) => Pale(guest, places[i], i))], others = [.. beside.Select((guest, i) => Pale(guest, 70 - places[i], i + asked.Length))];
        // The asked guests hold 0 to 5 and the others 6 to 11. Answers name only 0 to 5, so a
        // click on somebody beside cannot match one.
        part.quizItemsList = [.. right, .. others];

        // Each comes to the wedding in a way of his own.
        (Backdrop Where, float Zoom, Pose Pose, Func<Node>? With)[] ways =
        [
            (new(Place.River), 1.3f, Pose.RideABike, null),
            (new(Place.Street, Mood.Evening), 1.6f, Pose.Dance, () => Pic("🎁", -480, -230, 380)),
            (new(Place.Park), 1.9f, Pose.Explain, () => Friend("mouse", 640, Pose.Hold, 1.2f, -440, "💐")),
            (new(Place.Garden), 1.2f, Pose.Jump, () => Near("sunflowers", 560, -260, 900)),
            (new(Place.Hills, Mood.Evening), 1.7f, Pose.Sit, () => Near("bench", 0, -200, 900)),
            (new(Place.Street), 2, Pose.Wave, () => Friend("mouse", 520, Pose.Laugh, 1.3f, -440)),
        ];
        // Finds the way by the guest's index, so ways needs one entry for each row of guests, in
        // the same order. The extra figure is behind a function and is made only when its page is.
        Node Comes(int guest)
        {
            var (where, zoom, pose, with) = ways[guest];
            // The remainder moves the view through -200, 0 and 200, so neighbouring pages are not
            // framed alike. A rider is drawn smaller (1.2 against 1.5), and a sitter is raised
            // from -450 to -400 to reach the bench.
            return View(where, zoom, guest % 3 * 200 - 200, 60, with?.Invoke(), Guest(guests[guest].Who, guests[guest].Colour, 0, pose == Pose.RideABike ? 1.2f : 1.5f, pose == Pose.Sit ? -400 : -450, pose));
        }
        (string Who, string Line, Node Page)[] pages =
        [
            .. guests.Select((g, i) => ("pip",
                $"{char.ToUpperInvariant(g.Who[0])}{g.Who[1..]} has {(g.Thing is "trousers" or "gloves" ? "" : "a ")}{g.Colour} {g.Thing}.",
                Comes(i))),
            ("pip", "Oh no! Now it's raining!", View(Place.Garden, Mood.Rain, 1.3f, 0, 60,
                Friend("pip", -690, Pose.Shelter, .9f, -430), Guest("grandma", "pale", -230, 1.05f, -430).Feels(Feeling.Surprised),
                Guest("fox", "pale", 230, 1.05f, -430).Feels(Feeling.Surprised), Guest("mei", "pale", 670, 1.05f, -430).Feels(Feeling.Surprised))),
        ];
        // The rain has gone, and the day goes on.
        Backdrop[] dries = [new(Place.Garden), new(Place.Street), new(Place.Park), new(Place.Hills, Mood.Evening), new(Place.Castle, Mood.Evening), new(Place.River, Mood.Evening)];
        // Zip joins asked guest i with the one beside at i, and both stand on backdrop dries[i]. A
        // seventh question would need a seventh backdrop, or the index runs out of range.
        var turns = WithEachQuestion(right.Zip(others).Select((two, i) => View(dries[i], 1.3f, i % 3 * 200 - 200, 60, two.First, two.Second))).Fill();
        // Six guests and the rain make 7 pages before the first question. Taking the number from
        // pages keeps it right when a page is added.
        turns.Get<TurnsWithQuestions>()!.First = pages.Length;
        // An answer reads "pot,figure". The first question is "Paint the scarf pink.": pink is 3
        // in paints and grandma is figure 0, so the answer is "3,0".
        return LookFirst.InHalves(part, Place.Garden, pages, [.. asked.Select((guest, i) => Ask($"Paint the {guests[guest].Thing} {guests[guest].Colour}.", $"{Array.IndexOf(paints, guests[guest].Colour)},{i}"))],
            [turns, Table(130, -430, 1250, 125), part.colorPaletteTrans, part.wrongSignTrans!, part.brushTrans!]);
    }

    /// <summary>
    /// Packs one page for V5. The bubble hangs at a fixed spot on the right, so whoever lacks
    /// something should stand on the left, as the callers do with x = -330. What is passed in has
    /// becomes a single node, the picture of the wish fulfilled.
    /// </summary>
    static (Backdrop, string, string, string, Node, Node) Lacks(Backdrop where, string word, string line, string reply, Node who, params IEnumerable<IPiece?> has) =>
        (where, word, line, reply, AsOne(who, Thinks("❓", 260, 170, 620)), AsOne(has));

    /// <summary>
    /// Each bracket pairs Mouse's line with Bear's reply, and the joke depends on their order. Bear
    /// wears shorts until the last pair; there Mouse holds the torn ones, so he must be drawn
    /// without them. In the third pair the brown handle is listed before the lens, and the shorts
    /// after it, so that they lie on the glass.
    /// </summary>
    public Node V4() => PictureForEachLine.Story(
        [("mouse", "Bear, do you have new trousers?", View(Place.Hills, 1.4f, 100, 60, Bear(-300, Pose.Stand).Wears(Clothes.Shorts), Friend("mouse", 430, Pose.Ask, 1.4f, -430))),
            ("bear", "Yes! They're for the wedding.", View(Place.Hills, 1.7f, -200, 60, Bear(0, Pose.Explain, 1.5f, -460).Wears(Clothes.Shorts).Feels(Feeling.Proud)))],
        [("mouse", "Can you dance in them?", View(Place.Forest, 1.5f, 0, 60, Friend("mouse", 0, Pose.Dance, 1.8f, -430).Feels(Feeling.Happy))),
            ("bear", "No. I can't dance, and I can't sit!", View(Place.Forest, 1.4f, 200, 60, Bear(0, Pose.Kneel, 1.45f).Wears(Clothes.Shorts).Feels(Feeling.Effort)))],
        [("mouse", "They're very small. What's this hole for?", View(Place.Hills, 1.8f, 100, 60, Friend("mouse", -560, Pose.Point, 1.4f, -430).FacingRight().Feels(Feeling.Surprised),
            Box(560, -260, 90, 420, 40, brown).Turned(42), Oval(230, 60, 740, 740, "#DDF1FF").Edged(44, "#8C93A8"), Pic("torn-shorts", 230, 30, 560))),
            ("bear", "I don't know. For my little tail?", View(Place.Hills, 1.5f, -100, 60, Bear(0, Pose.Shrug, 1.45f).Wears(Clothes.Shorts)))],
        [("mouse", "No, for mine! They're my trousers!", View(Place.Garden, 1.4f, 100, 60, Friend("mouse", -330, Pose.Hold, 1.7f, -430, "torn-shorts").Feels(Feeling.Laughs), Bear(430, Pose.Knees, 1.3f).Feels(Feeling.Scared))),
            ("bear", "Then I need a dress!", Wearing())]);

    // One word, and they are dressed for the wedding.
    public Node V5()
    {
        const float feet = -215, x = -330;
        return Wanted.OnPages(
            Lacks(new(Place.Bedroom), "trousers", "Bear can't dance without them.", "Two legs go in. Hop, hop!", Bear(x, Pose.Knees, 1.1f, feet).FacingRight().Feels(Feeling.Shy),
                Guest("bear", "blue", -100, 1.15f, feet).Does(Pose.Dance, .1f), Friend("mouse", 430, Pose.Dance, 1.1f, feet)),
            Lacks(new(Place.Garden, Mood.Evening), "tie", "Panda wants something long and red.", "Not so tight, please!", Panda(x, Pose.Beg, 1.15f, feet).FacingRight(),
                Panda(-260, Pose.Cheer, 1.15f, feet).FacingRight().Feels(Feeling.Surprised),
                Stretched(TheTie, 72, 80, 400, 740).Turned(82),
                Friend("mouse", 520, Pose.Pull, 1.1f, feet).AtIt().Feels(Feeling.Laughs)),
            Lacks(new(Place.LivingRoom), "suit", "Fox wants to look like a king.", "King Fox has a blue suit.", Friend("fox", x, Pose.Beg, 1.15f, feet).FacingRight(),
                Friend("fox", 0, Pose.Explain, 1.2f, feet, wears: "king's crown").Dressed(Color.Blue, Color.Blue.Darker(.1f), "lapels").Feels(Feeling.Proud)),
            Lacks(new(Place.Street, Mood.Evening), "bride", "Uncle is alone. Who is missing?", "Here she is, in her white dress!", InSuit(x, Pose.Shrug, 1.15f, feet).FacingRight().Feels(Feeling.Worried),
                InSuit(x, Pose.Cheer, 1.15f, feet).FacingRight(), TheBride(230, Pose.Wave, 1, feet, 1000), Mouse(720, feet + 70)),
            Lacks(new(Place.Party, Mood.Night), "wedding", "Everybody is dressed. What are we waiting for?", "Let's dance and eat cake!",
                Friend("mei", x, Pose.Think, 1.2f, feet).FacingRight().Dressed(Color.Yellow, front: "pearls").Feels(Feeling.Bored),
                Friend("mei", -520, Pose.Dance, 1.15f, feet).Dressed(Color.Yellow, front: "pearls"), Cake(130, feet, .85f), Guest("fox", "blue", 690, 1, feet).Does(Pose.Dance, .1f)));
    }

    /// <summary>Paper hides nothing: each parcel has the shape of what is in it.</summary>
    static Node Wrapped(string word)
    {
        // The ribbon strip is 14 % of the parcel's width, so a parcel 190 wide gets one of about
        // 27.
        static Node Paper(float x, float y, float width, float height, Color colour) => AsOne(Box(x, y, width, height, 36, colour, colour.Darker(.14f)), Box(x, y, width * .14f, height, 0, "#FFF3C9", "#F6D98A"));
        // Shapes are told apart by the word alone. The default arm is the wedding, three tiers
        // 700, 500 and 320 wide, so an unknown word also comes out as a cake.
        return word switch
        {
            "trousers" => AsOne(Paper(-200, -200, 190, 460, "#6FB7F5"), Paper(40, -200, 190, 460, "#6FB7F5"), Paper(-80, 90, 430, 210, "#6FB7F5"), Pic("🎀", -80, 190, 260)),
            "tie" => AsOne(Paper(-80, -130, 230, 600, "#7FD09A"), Paper(-80, 220, 150, 130, "#7FD09A"), Pic("🎀", -80, 190, 240)),
            "suit" => AsOne(Paper(-320, 0, 160, 420, "#B79BE8"), Paper(160, 0, 160, 420, "#B79BE8"), Paper(-80, -110, 400, 640, "#B79BE8"), Pic("🎀", -80, 220, 260)),
            "bride" => AsOne(Paper(200, -370, 420, 120, "#F4F0FF"), Paper(-80, -120, 340, 620, "#F4F0FF"), Oval(-80, 270, 270, 270, "#FFFFFF", "#D9D2EE"), Pic("🎀", -80, 390, 230)),
            _ => AsOne(Paper(-80, -320, 700, 220, "#FFC54D"), Paper(-80, -110, 500, 210, "#FFC54D"), Paper(-80, 80, 320, 180, "#FFC54D"), Pic("🎀", -80, 220, 270)),
        };
    }

    // Every present has a riddle. Whoever reads the word sees what jumps out.
    public Node V6()
    {
        // Makes one riddle: three words to choose from, their three parcels, and what jumps out
        // after the right word.
        static QuestionPage Present(string word, string others, string line, string reply, Backdrop place, string who, Pose pose, params IReadOnlyList<IPiece?> jumps)
        {
            List<string> words = [.. others.Split(", ")];
            // The word's length decides its place among the choices, so it varies yet stays the
            // same on each run: "tie" goes to 0, "suit" to 1, "trousers" to 2. That needs at least
            // two words in others, or Insert can throw.
            words.Insert(word.Length % 3, word);
            // All three lie there, in another order than their words.
            var presents = AsOne(words.Order().Select((one, i) => Wrapped(one).Sized(.52f).At(i * 325 - 300, -206)));
            // Instead must point at the very node that stands in the view, which is why presents
            // is kept in a variable. Calling Wrapped again would give different nodes, and the
            // parcels on the page would not be the ones replaced.
            return ToRead(word, words, line, reply, View(place, 1.2f + word.Length % 3 * .2f, 0, 60, Friend(who, -690, pose, 1.2f, -430).FacingRight(), presents), [new Instead { of = presents }, .. jumps]);
        }
        return AskOnPages(Place.LivingRoom, "rabbit",
            Present("trousers", "tie, bride", "They have two legs, but they can't walk.", "Now they can! Who is in there?",
                new(Place.LivingRoom), "rabbit", Pose.Think, Pic(Trousers, -80, -60, 760).Bobs(0, 60, .2f, .3f), Friend("mouse", -80, Pose.Wave, .7f, 240).InAHole().Meant()),
            Present("tie", "suit, wedding", "It goes round his neck, but it isn't warm.", "A long tie for a long neck!", new(Place.Garden, Mood.Evening), "panda", Pose.Beg,
                Friend("🦒", -60, Pose.Stand, 1.3f, -430).FacingRight(), Pic(TheTie, 85, -50, 260)),
            Present("suit", "tie, bride", "It has a jacket and trousers, and both are grey.", "Mouse! Are you Uncle now?",
                new(Place.Bedroom), "fox", Pose.Ask, Friend("mouse", -80, Pose.Explain, 1.9f, -440).Dressed(grey, grey.Darker(.12f), "lapels and tie").Feels(Feeling.Proud)),
            Present("bride", "tie, wedding", "She says: I do!", "Surprise! And here is her dress.", new(Place.Castle, Mood.Evening), "jun", Pose.Listen, TheBride(-80, Pose.Cheer, 1.2f, -430, 620)),
            Present("wedding", "suit, trousers", "Everybody is dancing, and there's a big cake.", "Mouse! Leave some for us!", new(Place.Party, Mood.Night), "bear", Pose.Mouth,
                Cake(-80, -430, 1), Friend("mouse", 330, Pose.Eat, .9f, -430, "🍰").Feels(Feeling.Yummy)));
    }

    /// <summary>Where somebody stands, and how near.</summary>
    sealed record Stand(float X, float Y = -440, float Size = 1.15f);

    /// <summary>
    /// Nearer means larger and lower: in oneNear the left guest has size 1.35 at -490, the middle
    /// one size 1 at -380. In otherNear the near one is on the right, and high lifts all three to
    /// -330.
    /// </summary>
    static readonly Stand[] row = [new(-560), new(20), new(600)], oneNear = [new(-600, -490, 1.35f), new(60, -380, 1), new(620, -430, 1.2f)],
        otherNear = [new(-620, -380, 1), new(-60, -420, 1.1f), new(560, -490, 1.35f)],
        high = [new(-560, -330, 1.05f), new(20, -330, 1.05f), new(600, -330, 1.05f)];

    /// <summary>
    /// The bride and Uncle are not in guests, so they need arms of their own before the lookup.
    /// Anybody else gets the colour given or, without one, that of his row; a name with neither
    /// makes First throw. A train matters only for the bride, and a colour is ignored for her and
    /// Uncle.
    /// </summary>
    static Node Invited(string who, Stand at, Pose pose = Pose.Stand, float train = 0, Sprite? holds = null, string? colour = null) => who switch
    {
        "bride" => TheBride(at.X, pose, at.Size * .92f, at.Y, train, holds),
        "uncle" => InSuit(at.X, pose, at.Size * 1.04f, at.Y, holds),
        _ => Guest(who, colour ?? guests.First(g => g.Who == who).Colour, at.X, at.Size, at.Y, pose, holds),
    };

    // "mei pink" has come in another colour, and "mei 🎁" holds something.
    static Node Waits(string who, Stand at) => who.Split(' ') switch
    {
        [var name, var colour] when colour.All(char.IsAsciiLetter) => Invited(name, at, colour: colour),
        // A ring is small: he holds it out.
        [var name, var thing] => Invited(name, at, thing == "💍" ? Pose.Point : Pose.Hold, holds: thing),
        _ => Invited(who, at),
    };

    /// <summary>Three of the guests. Who is called dances, and something happens to them.</summary>
    static QuestionPage Calls(string line, string who, Func<IPiece?[], Node> place, Stand[] stands, int at, string others, Func<Stand, IEnumerable<IPiece?>> found)
    {
        List<string> names = [.. others.Split(", ")];
        // The called guest goes in with the whole string, "mei 💐" and not just "mei", because the
        // comparison below is made on the whole string.
        names.Insert(at, who);
        // Spots and the answer use only the first word, so the three must differ in it. A spot is
        // centred 330 * size above the feet; for size 1.15 at -440 that is -60.5. Math.Max stops
        // the near stands at -490 from pulling their spot down with them. Only the called guest
        // has found run for his stand; the others get an empty list.
        return new(line, who.Split(' ')[0], place([.. names.Zip(stands, (name, stand) =>
            Spot(name.Split(' ')[0], stand.X, Math.Max(stand.Y, -440) + 330 * stand.Size, 430 * stand.Size, 600 * stand.Size, Waits(name, stand), name == who ? found(stand) : []))]));
    }
}
