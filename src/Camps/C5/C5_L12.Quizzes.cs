/*
 * Builds four of the lesson's pages: V3 paints pale guests, V5 shows what somebody lacks and then
 * has, V6 unwraps presents, and V8 finds a guest among three. Each has a local or static helper
 * that makes one question or page from a few words, and the page method only lists the cases.
 * Clothes and colours come from the shared guests list, so a guest looks the same wherever he is
 * looked up there. V3 also ties its pictures to C5_L12_V3 by number, and there the order of the
 * lists matters.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The rain takes the colours, the presents are opened, and everybody dances.
public sealed partial class C5_L12
{
    /// <summary>
    /// The part is made before the pots and the guests, because their taps call its methods. Its
    /// fields and the scene must then hold the same nodes: what is stored in the part is also laid
    /// into the list at the end.
    /// </summary>
    public Node V3()
    {
        const float feet = -245;
        // The place in this sorted list is the colour's number everywhere: for the pot that is
        // tapped, for the brush, which shows child number + 1, and for the first half of each
        // answer. Sorting also keeps the pots from standing in the order of the guests. If two
        // guests shared a colour, there would be two pots of it and only the first would count as
        // right.
        string[] paints = [.. guests.Select(g => g.Colour).Order()];
        var part = new C5_L12_V3
        {
            wrongSignTrans = WrongSign(170),
            brushTrans = Brush(paints),
        }.Then("The rain took all the colours! Take the brush. Let's paint!");
        part.colorPaletteTrans = Group("pots", 0, -60, World.Width, World.Height, Pots(paints).Select((pot, i) => pot.Calls(part.ClickColor, i)));

        // Two stand there with each question: who is asked for, and somebody else who is still pale.
        int[] asked = [0, 5, 2, 4, 1, 3], beside = [1, 3, 5, 0, 2, 4];
        // One thing to paint: the pale guest, and over it the coloured one under the name "right",
        // which ClickItem shows when the answer fits. The group's middle is at 130, so 130 is
        // taken off the feet: -245 - 130 = -375 inside the group is -245 in the picture.
        Node Pale(int guest, float x, int number) => Group($"{guests[guest].Who}'s {guests[guest].Thing}", x, 130, 520, 640,
            new Shape { Color = Color.Clear }, Guest(guests[guest].Who, "pale", 0, 1.13f, feet - 130), Later("right", AsOne(Guest(guests[guest].Who, guests[guest].Colour, 0, 1.13f, feet - 130).Does(Pose.Cheer, .3f))))
            .Calls(part.ClickItem, number);
        // For question i, right[i] and others[i] stand on opposite sides, and the sides change
        // with each question. The numbers run on from one list to the next, 0 to 5 for those asked
        // for and 6 to 11 for the others, so they match the places in quizItemsList below. Keep
        // asked and beside equally long and never with the same guest at the same place.
        Node[] right = [.. asked.Select((guest, i) => Pale(guest, i % 2 == 0 ? -330 : 400, i))], others = [.. beside.Select((guest, i) => Pale(guest, i % 2 == 0 ? 400 : -330, i + asked.Length))];
        part.quizItemsList = [.. right, .. others];

        // A guest in full colour for the pages that are looked at first. There i % 3 lets the zoom
        // go 1.4, 1.6, 1.8 and the view -200, 0, 200, and even guests stand in the garden, odd
        // ones in the street.
        Node Comes(int guest, Place place, float zoom, float x) => At(place, zoom, x, Guest(guests[guest].Who, guests[guest].Colour, 0, 1.4f, -450));
        (string Who, string Line, Node Page)[] pages =
        [
            .. guests.Select((g, i) => ("pip",
                $"{char.ToUpperInvariant(g.Who[0])}{g.Who[1..]} has {(g.Thing is "trousers" or "gloves" ? "" : "a ")}{g.Colour} {g.Thing}.",
                Comes(i, i % 2 == 0 ? Place.Garden : Place.Street, 1.4f + i % 3 * .2f, i % 3 * 200 - 200))),
            ("pip", "Oh no! Now it's raining!", View(new(Place.Garden, Mood.Rain), 1.3f, 0, 60,
                Friend("pip", -640, Pose.Stand, 1.1f, -430, "☂️"), Guest("grandma", "pale", -130, 1.1f, -430).Feels(Feeling.Surprised),
                Guest("fox", "pale", 330, 1.1f, -430).Feels(Feeling.Surprised), Guest("mei", "pale", 750, 1.1f, -430).Feels(Feeling.Surprised))),
        ];
        var turns = WithEachQuestion(right.Zip(others, (one, other) => new Node("page") { With = { one, other } }.Fill())).Fill();
        // The pages to look at come before the questions, so the turns are told how many there
        // are: one for each guest and one for the rain, which makes 7 for six guests. Taking it
        // from the list keeps it right when a page is added.
        turns.Get<TurnsWithQuestions>()!.First = pages.Length;
        // An answer is "colour,item", and C5_L12_V3 splits it at the comma. The item is the
        // question's own number i and not the guest's, since right was built in the order of
        // asked. If the first guest's colour were third in paints, the first answer would be
        // "2,0".
        return LookFirst.InHalves(part, Place.Garden, pages, [.. asked.Select((guest, i) => Ask($"Paint the {guests[guest].Thing} {guests[guest].Colour}.", $"{Array.IndexOf(paints, guests[guest].Colour)},{i}"))],
            [turns, Table(130, -430, 1250, 125), part.colorPaletteTrans, part.wrongSignTrans!, part.brushTrans!]);
    }

    /// <summary>
    /// Makes one page in two states: somebody with a thought bubble, and then the same wish come
    /// true. The bubble and the dream in it have fixed places on the right, so whoever is dreaming
    /// should stand on the left.
    /// </summary>
    static (Backdrop, string, string, string, Node, Node) Lacks(Backdrop where, string word, string line, string reply, Node who, Sprite dream, params IEnumerable<IPiece?> has) =>
        (where, word, line, reply, AsOne(who, Pic("💭", 260, 170, 620).Floating(), Pic(dream, 275, 205, 320).Floating()), AsOne(has));

    // One word, and they are dressed for the wedding.
    public Node V5()
    {
        // All the dreamers stand at -330, clear of the bubble. Where Uncle stays in the second
        // picture he keeps this x, size and foot line, so that only his pose changes when the
        // bride arrives.
        const float feet = -215, x = -330;
        return Wanted.OnPages(
            Lacks(new(Place.Bedroom), "trousers", "Bear can't dance without them.", "Two legs go in. Hop, hop!", Bear(x, Pose.Knees, 1.1f, feet).FacingRight().Feels(Feeling.Shy), "👖",
                Guest("bear", "blue", -100, 1.15f, feet).Does(Pose.Dance, .1f), Friend("mouse", 430, Pose.Dance, 1.1f, feet)),
            Lacks(new(Place.Garden), "tie", "Panda wants something long and red.", "Not so tight, please!", Friend("panda", x, Pose.Beg, 1.15f, feet).FacingRight().Dressed(white, "#3A3D4D"), "tie",
                Cord(Color.Red, 34, new(-250, 40), new(430, 10)), Guest("panda", "red", -260, 1.15f, feet).FacingRight().Feels(Feeling.Surprised), Friend("mouse", 520, Pose.Pull, 1.1f, feet).AtIt().Feels(Feeling.Laughs)),
            Lacks(new(Place.LivingRoom), "suit", "Fox wants to look like a king.", "King Fox has a blue suit.", Friend("fox", x, Pose.Beg, 1.15f, feet).FacingRight(), "suit",
                Friend("fox", 0, Pose.Explain, 1.2f, feet, wears: "king's crown").Dressed(Color.Blue, Color.Blue.Darker(.1f), "lapels").Feels(Feeling.Proud)),
            Lacks(new(Place.Street), "bride", "Uncle is alone. Who is missing?", "Here she is, in her white dress!", InSuit(x, Pose.Shrug, 1.15f, feet).FacingRight().Feels(Feeling.Worried), Bride,
                InSuit(x, Pose.Cheer, 1.15f, feet).FacingRight(), TheBride(230, Pose.Wave, 1, feet, 1000), Mouse(720, feet + 70)),
            Lacks(new(Place.Party), "wedding", "Everybody is dressed. What are we waiting for?", "Let's dance and eat cake!",
                Friend("mei", x, Pose.Think, 1.2f, feet).FacingRight().Dressed(Color.Yellow, front: "pearls").Feels(Feeling.Bored), "wedding",
                Friend("mei", -520, Pose.Dance, 1.15f, feet).Dressed(Color.Yellow, front: "pearls"), Cake(130, feet, .85f), Guest("fox", "blue", 690, 1, feet).Does(Pose.Dance, .1f)));
    }

    /// <summary>Paper hides nothing: each parcel has the shape of what is in it.</summary>
    static Node Wrapped(string word)
    {
        // The ribbon down the middle takes 14% of the width, so a parcel 190 wide gets one of
        // about 27.
        static Node Paper(float x, float y, float width, float height, Color colour) => AsOne(Box(x, y, width, height, 36, colour, colour.Darker(.14f)), Box(x, y, width * .14f, height, 0, "#FFF3C9", "#F6D98A"));
        // Every shape is built round x = -80, where V6 lets most things jump out. The last case
        // takes any other word, not only "wedding", so a new present without a case of its own
        // would look like the cake.
        return word switch
        {
            "trousers" => AsOne(Paper(-200, -200, 190, 460, "#6FB7F5"), Paper(40, -200, 190, 460, "#6FB7F5"), Paper(-80, 90, 430, 210, "#6FB7F5"), Pic("🎀", -80, 190, 260).Floating()),
            "tie" => AsOne(Paper(-80, -130, 230, 600, "#7FD09A"), Paper(-80, 220, 150, 130, "#7FD09A"), Pic("🎀", -80, 190, 240).Floating()),
            "suit" => AsOne(Paper(-320, 0, 160, 420, "#B79BE8"), Paper(160, 0, 160, 420, "#B79BE8"), Paper(-80, -110, 400, 640, "#B79BE8"), Pic("🎀", -80, 220, 260).Floating()),
            "bride" => AsOne(Paper(200, -370, 420, 120, "#F4F0FF"), Paper(-80, -120, 340, 620, "#F4F0FF"), Oval(-80, 270, 270, 270, "#FFFFFF", "#D9D2EE"), Pic("🎀", -80, 390, 230).Floating()),
            _ => AsOne(Paper(-80, -320, 700, 220, "#FFC54D"), Paper(-80, -110, 500, 210, "#FFC54D"), Paper(-80, 80, 320, 180, "#FFC54D"), Pic("🎀", -80, 220, 270).Floating()),
        };
    }

    // Every present has a riddle. Whoever reads the word sees what jumps out.
    public Node V6()
    {
        static QuestionPage Present(string word, string others, string line, string reply, Place place, params IReadOnlyList<IPiece?> jumps)
        {
            var present = Wrapped(word);
            List<string> words = [.. others.Split(", ")];
            // The right word gets a fixed place that differs from page to page: "tie" (3 letters)
            // comes first, "suit" (4) second and "trousers" (8) third. The remainder can be 2, so
            // others must name at least two words, parted by a comma and one space.
            words.Insert(word.Length % 3, word);
            // The page and Instead must get the very same parcel node, not two equal ones, because
            // Instead refers to it by that node.
            return ToRead(word, words, line, reply, At(place, 1.4f, 0, Friend("rabbit", -700, Pose.Think, 1, -430).FacingRight(), present), [new Instead { of = present }, .. jumps]);
        }
        return AskOnPages(Place.LivingRoom, "rabbit",
            Present("trousers", "tie, bride", "They have two legs, but they can't walk.", "Now they can! Who is in there?",
                Place.LivingRoom, Pic("👖", -80, -60, 760).Bobs(0, 60, .2f, .3f), Friend("mouse", -80, Pose.Wave, .7f, 240).InAHole().Meant()),
            Present("tie", "suit, wedding", "It goes round his neck, but it isn't warm.", "A long tie for a long neck!", Place.Garden, Friend("🦒", -60, Pose.Stand, 1.3f, -430).FacingRight(), Pic("tie", 85, -50, 260).Floating()),
            Present("suit", "tie, bride", "It has a jacket and trousers, and both are grey.", "Mouse! Are you Uncle now?",
                Place.Bedroom, Friend("mouse", -80, Pose.Explain, 1.9f, -440).Dressed(grey, grey.Darker(.12f), "lapels and tie").Feels(Feeling.Proud)),
            Present("bride", "tie, wedding", "She says: Yes, I do!", "Surprise! And here is her dress.", Place.Party, TheBride(-80, Pose.Cheer, 1.2f, -430, 620)),
            Present("wedding", "suit, trousers", "Everybody dances, and there's a big cake.", "Mouse! Leave some for us!", Place.Party, Cake(-80, -430, 1), Friend("mouse", 330, Pose.Eat, .9f, -430, "🍰").Feels(Feeling.Yummy)));
    }

    /// <summary>Three of the guests. Who is called dances, and something happens to them.</summary>
    static QuestionPage Calls(string line, string who, Place place, int at, string others, Func<float, IEnumerable<IPiece?>> found)
    {
        // V8 uses the same foot line for its dancers. If the two differ, whoever is found jumps up
        // or down on being tapped.
        const float feet = -440;
        List<string> names = [.. others.Split(", ")];
        names.Insert(at, who);
        // The view moves with the answer's place: -200, 0 or 200 for at = 0, 1 or 2. A larger at
        // is more than two other names allow, and Insert throws.
        return new(line, who, At(place, 1.4f, at * 200 - 200, names.Select((name, i) =>
        {
            // The three places are -560, 20 and 600. They are 580 apart and each spot is 460 wide,
            // so the spots don't overlap.
            var x = i * 580 - 560;
            // The bride and Uncle have their own builders and aren't looked up. Any other name
            // must be in guests, or First throws while the page is being built.
            var waits = name switch { "bride" => TheBride(x, size: 1.05f, y: feet, holds: "💐"), "uncle" => InSuit(x, size: 1.2f, y: feet), _ => Guest(name, guests.First(g => g.Who == name).Colour, x, 1.15f, feet) };
            // Only the one who is called gets something to happen, and found is given the x worked
            // out here. So the cases in V8 needn't know where their dancer stands.
            return Spot(name, x, -80, 460, 700, waits, name == who ? found(x) : []);
        })));
    }

    public Node V8()
    {
        const float feet = -440;
        static Node Dances(string who, float x, Pose pose = Pose.Dance)
        {
            // Same size, x and feet as the waiting figure in Calls, so the dancer starts just
            // where the guest stood.
            var guest = Guest(who, guests.First(g => g.Who == who).Colour, x, 1.15f, feet);
            return guest.Does(pose, .05f);
        }
        // C5_L12_V8 runs the questions and sets the rest after each find. In each case the number
        // is the place of the answer among the three, and x is where that place lies. The thrown
        // flowers use this: they fly to x - 580, one place to the left, where Fox stands.
        var quiz = AskOnPages(new C5_L12_V8(), Place.Party, "owl",
            Calls("Here comes the bride! Where is she?", "bride", Place.Party, 1, "grandma, mei", x => [TheBride(x, Pose.Dance, 1.05f, feet, 900), Mouse(x + 330, feet + 60, Pose.Cheer, .7f)]),
            Calls("Green trousers, come and dance!", "bear", Place.Garden, 0, "fox, panda", x => [Bear(x, Pose.Knees, 1.15f, feet).Feels(Feeling.Scared), Pic("torn-shorts", x + 250, feet + 120, 230).Floating()]),
            Calls("Her scarf is pink and warm.", "grandma", Place.Street, 2, "grandpa, mei", x => [Dances("grandma", x, Pose.Hug), Pic("🐭", x + 30, -150, 200).Floating().Comes(.2f)]),
            Calls("Blue suit, orange tail! Who is it?", "fox", Place.LivingRoom, 1, "bear, uncle", x => [Friend("fox", x, Pose.Dance, 1.15f, feet, wears: "king's crown").Dressed(Color.Blue, Color.Blue.Darker(.1f), "lapels")]),
            Calls("Uncle has a new suit. Where is he?", "uncle", Place.Bedroom, 0, "grandpa, bear", x => [InSuit(x, Pose.Dance, 1.2f, feet)]),
            Calls("Her dress is yellow, like the sun.", "mei", Place.Hills, 2, "bride, grandma", x => [Dances("mei", x), Pic("🌞", x - 20, 700, 250).Floating().Moves(x - 20, 275, .1f, .6f)]),
            Calls("His brown gloves are too warm for today.", "grandpa", Place.Beach, 1, "uncle, panda",
                x => [Friend("grandpa", x, Pose.Hold, 1.15f, feet, "gloves brown").Feels(Feeling.Tired), Pic("💦", x + 190, 230, 170).Floating().Comes(.3f)]),
            Calls("Black, white and one red tie!", "panda", Place.Snow, 0, "fox, grandma", x => [Dances("panda", x), Friend("🐧", x + 300, Pose.Cheer, .8f, feet).Comes(.3f)]),
            Calls("Catch! Who is throwing the flowers?", "bride", Place.Garden, 2, "bear, fox", x => [TheBride(x, Pose.Cheer, 1.05f, feet), Pic("💐", x, 330, 260).Floating().Moves(x - 580, 330, .1f, .7f)]),
            Calls("Who has the ring, and two different shoes?", "uncle", Place.Party, 1, "mei, grandpa", x => [InSuit(x, Pose.Hold, 1.25f, -350, "💍").Feels(Feeling.Laughs)]));
        return WithCounter(quiz, Wedding(1.3f, 0, Cake(0, -430, 1.05f), InSuit(-600, Pose.Cheer, 1.2f, -430), TheBride(600, Pose.Cheer, 1.05f, -430, 500), Friend("mouse", 230, Pose.Eat, .55f, 10, "🍓").Meant()))
            .Ends("owl", "Look at this wedding cake!");
    }
}
