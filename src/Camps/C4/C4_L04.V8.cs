/*
 * Builds a listening game of ten pages, each with four numbered homes, two of which are asked for.
 * Boat, Nest and the other small builders hand their pictures to Stop, which makes a home with a
 * waiting and an opened state. V8 lists the pages in one array, lets Settle place the homes, and
 * derives cards, answers and scenes from that same array, so its order and the homes' names tie
 * everything together. When a home is found, C4_L04_V8 sends a letter from the postman node to the
 * middle of the home and then shows its "light".
 */
namespace Kestova.Camps;

// Fox's last round leads from the river to the moon, and home to bed.
public sealed partial class C4_L04
{
    /// <summary>A home with its number. Whoever lives there looks out, and catches the letter at that height.</summary>
    static Node Stop(int number, float x, float plate, float letter, Node waits, params IEnumerable<IPiece?> opens)
    {
        // Callers give their pictures in the heights of the page, but the group itself stands at
        // height letter, so that height is taken off again here. For a boat letter is -90, and its
        // pictures go up by 90 inside the group.
        var home = Later(AsOne(opens).At(0, -letter));
        // The names matter: the number is matched with the answers, "right" marks a node as a home
        // for Settle and V8, and Post shows "light". The letter flies to the group's middle, which
        // is why the group stands at that height. The plate is turned into group heights too: for
        // a boat -265 - -90 gives -175.
        return Group($"{number}", x, letter, 460, 600,
            new Shape { Color = Color.Clear }, Later(Group("right", 0, 0, 460, 600, new Sparkling(), new ComesAlive { Waits = waits, Does = home })),
            AsOne(waits).At(0, -letter), home, Plate(number, 0, plate - letter, 124), Later("light", Pic(TheLetter, 0, 0, 170)), WrongSign(220));
    }

    static Node Boat(int number, float x, params IEnumerable<IPiece?> aboard)
    {
        // Whoever is aboard comes between the two pictures of the boat, so the front hides their
        // legs. An empty list gives the waiting boat.
        static Node Rowing(IEnumerable<IPiece?> aboard) => AsOne([Near("rowing boat", 0, -210, 500), .. aboard, Near("rowing boat front", 0, -210, 500)]);
        return Stop(number, x, -265, -90, Rowing([]), Rowing(aboard).Bobs(0, 24, .1f));
    }

    static Node Nest(int number, float x) => Stop(number, x, -250, 10, Pic("🪺", 0, -70, 430).Floating(),
        Friend("🐦", 0, Pose.Sing, 1.15f, -70), Pic("🪹", 0, -70, 430).Floating(), Pic("🎶", 150, 330, 150).Bobs(0, 30, .1f));

    static Node Igloo(int number, float x, params IEnumerable<IPiece?> opens) => Stop(number, x, 145, -190, Pic("igloo", 0, -120, 500), [Pic("igloo", 0, -120, 500), .. opens]);

    /// <summary>
    /// Without a who the open shell is empty; the null is passed on among the pieces.
    /// </summary>
    static Node Shell(int number, float x, float letter, string? who) => Stop(number, x, -300, letter, Pic("🐚", 0, -130, 430),
        Pic("🐚", 90, -70, 430), who is null ? null : Friend(who, 0, Pose.Cheer, 1.3f, -380).Floating());

    static Node Bathroom(int number, float x, string who, Pose pose) => Stop(number, x, 212, -300, Front(number, 0, 470), Front(number, 0, 470), InTheBath(number, who, pose));

    /// <summary>
    /// The opened state has only the pole by itself. A caller who wants the cloth to stay adds it
    /// again, as tent 14 does, or puts it elsewhere, as tent 41 does.
    /// </summary>
    static Node Tent(int number, float x, string colour, params IEnumerable<IPiece?> opens) => Stop(number, x, 215, -200,
        AsOne(Pole(), Near($"{colour} tent", 0, -170, 520)), [Pole(), .. opens]);

    static Node Pole() => Scenic.Box(0, 40, 14, 300, 7, "#A9744D");

    static Node Balloon(int number, float x, float y, string who)
    {
        // The basket comes last to cover the passenger's lower half. Dividing by the root of the
        // role's size in the line below brings small and big animals closer together, so that each
        // fits in.
        Node Flying(Node? aboard) => AsOne(Pic("hot-air-balloon", 0, y, 660).Floating(), aboard, Scenic.Box(0, y - 232, 180, 110, 22, "#E8A94F", "#C98535"));
        return Stop(number, x, y + 170, y - 225, Flying(null), Flying(Friend(who, 0, Pose.Cheer, .6f / MathF.Sqrt(Role.Of(who).Size), y - 280).Floating()));
    }

    /// <summary>
    /// The box follows what is in it, so the cat looks out from behind its edge.
    /// </summary>
    static Node Box(int number, float x, params IEnumerable<IPiece?> opens) => Stop(number, x, -235, -50, Pic(TheParcel, 0, -190, 430), [.. opens, Pic("open-box", 0, -190, 430)]);

    static Node Rocket(int number, float x, params IEnumerable<IPiece?> opens) => Stop(number, x, 225, 20, Pic("🚀", 0, -60, 700).Turned(45), [Pic("🚀", 0, -60, 700).Turned(45), .. opens]);

    // Where the two letters go, counted from the left: nobody finds them by their places.
    static readonly (int, int)[] places = [(0, 2), (1, 3), (0, 3), (1, 2), (0, 1), (2, 3), (1, 3), (0, 2), (1, 2), (0, 3)];

    // Homes stand side by side on the ground: the wanted ones in the places named, the others in those that are left.
    static void Settle(Node page, float size, float[] places, params (int Number, int Place)[] wanted)
    {
        // Holds the places nobody wanted, from left to right. With 0 and 2 wanted out of four, 1
        // and 3 are left. There must be a place for every home, as Dequeue throws on an empty
        // queue.
        var free = new Queue<int>(Enumerable.Range(0, places.Length).Except(wanted.Select(w => w.Place)));
        foreach (var home in page.Children.Where(home => home.Child("right") is not null))
        {
            var right = Array.FindIndex(wanted, w => $"{w.Number}" == home.Name);
            // The x given when the home was built is replaced here. Its height shrinks towards
            // Feet, so that smaller homes still stand on the ground instead of hovering over it.
            // On the river 12 goes to -340, 20 to 20, 13 to 740 and 30 to 380.
            home.Sized(size).Position = new(places[right < 0 ? free.Dequeue() : wanted[right].Place], Feet + (home.Position.Y - Feet) * size);
        }
    }

    public Node V8()
    {
        static Node Fox(Pose pose, float size = .95f, float y = Feet) => Friend("fox", -740, pose, size, y, wears: "peaked-cap").FacingRight();
        (int One, int Other, string Line, Node Page)[] post =
        [
            (12, 30, "Here come letters for boats twelve and thirty!", Page(Place.River,
                Flat("water", 0, -440, 1924, 260, "#5FB4EE", 0),
                Fox(Pose.Row),
                Boat(12, -270, Friend("panda", 0, Pose.Hold, .95f, -300)),
                Boat(20, 220), Boat(13, 0),
                Boat(30, 710, Friend("rabbit", 0, Pose.Hold, .95f, -300)))),
            (21, 50, "Twenty-one and fifty are singing. Listen!", Page(Place.Forest,
                Near("bough", 100, -260, 1900),
                Fox(Pose.Climb),
                Nest(50, -270), Nest(12, 220), Nest(15, 0), Nest(21, 710))),
            (13, 31, "Thirteen and thirty-one! Look twice.", Page(Place.Snow,
                Fox(Pose.Ski),
                Igloo(31, -270, Friend("🐧", 0, Pose.WakeUp, 1.1f, 150).Turned(-180)),
                Igloo(30, 220), Igloo(33, 0),
                Igloo(13, 710, Friend("🐧", 0, Pose.Hold, 1.1f, Feet)))),
            (20, 45, "Twenty and forty-five are in the bath. Knock, knock!", Page(Place.Street, Mood.Evening,
                Fox(Pose.RideABike, .78f).At(-725, Feet),
                Bathroom(20, -270, "mum", Pose.Shout), Bathroom(50, 200, "dad", Pose.Shout), Bathroom(40, 0, "mei", Pose.Shout), Bathroom(45, 670, "jun", Pose.Cheer))),
            (30, 13, "Thirty and thirteen live under the sea!", Page(Place.UnderSea,
                Fox(Pose.Swim, .78f).At(-670, Feet + 70),
                Shell(30, -270, 210, "🐙"), Shell(31, 220, 0, null), Shell(33, 0, 60, null), Shell(13, 710, 70, "🦀"))),
            (14, 41, "Good evening, tents fourteen and forty-one!", Page(Place.Desert, Mood.Evening,
                Friend("fox", -740, Pose.RideAHorse, .85f, Feet, "🐪", "peaked-cap").FacingRight(),
                Tent(41, -270, "orange", Friend("🐪", 0, Pose.Stand, 1, Feet), Near("orange tent", 70, 30, 240)),
                Tent(40, 220, "blue"), Tent(44, 0, "orange"),
                Tent(14, 710, "orange", Near("orange tent", 0, -170, 520), Friend("🐍", 0, Pose.Stand, 1, Feet)))),
            (40, 15, "Forty and fifteen are up in the air. Throw!", Page(Place.Hills, Mood.Evening,
                Fox(Pose.Throw),
                Balloon(40, -290, 180, "bear"), Balloon(50, 190, 50, "owl"), Balloon(14, 0, 120, "mouse"), Balloon(15, 680, 20, "pip"))),
            (22, 33, "Twenty-two and thirty-three are twins.", Page(Place.Market, Mood.Night,
                Fox(Pose.Hush),
                Box(33, -270, Friend("🐱", 0, Pose.Cheer, 1.1f, -250)),
                Box(23, 220), Box(32, 0),
                Box(22, 710, Friend("🐱", 0, Pose.Cheer, 1.1f, -250)))),
            (24, 42, "Twenty-four and forty-two are in bed. I'm tired, too.", Page(Place.CampSite, Mood.Night,
                Fox(Pose.WakeUp),
                Tent(24, -270, "blue", Near("blue tent", 0, -170, 520), Friend("🐷", 0, Pose.WakeUp, .82f, Feet, wears: "nightcap")),
                Tent(44, 220, "orange"), Tent(22, 0, "blue"),
                Tent(42, 710, "blue", Near("blue tent", 0, -170, 520), Friend("🐸", 0, Pose.WakeUp, .82f, Feet, wears: "nightcap")))),
            (14, 40, "The last two letters go to the moon: fourteen and forty!", Page(Place.Space,
                Friend("fox", -740, Pose.Jump, .95f, Feet).FacingRight().OnFace(Pic("space-helmet", 0, 0, 0), -.04f, 1.08f),
                Rocket(14, -270, Pic("👽", 0, -230, 320)),
                Rocket(41, 220), Rocket(44, 0),
                Rocket(40, 710, Pic("🤖", 0, -230, 320)))),
        ];
        // Needs a pair in the field places for each page, by the same index; One takes the first
        // of the pair and Other the second.
        foreach (var (i, p) in post.Index()) Settle(p.Page, .76f, [-340, 20, 380, 740], (p.One, places[i].Item1), (p.Other, places[i].Item2));
        // The postman node has no size and is only the point from which letters start.
        var part = new C4_L04_V8 { rightClip = "fx:right", postman = Group("postman", -700, -80, 0, 0) };
        part.cardTransList = [.. post.SelectMany(p => p.Page.Children.Where(home => home.Child("right") is not null))];
        // Made from cardTransList, so card and home share an index. Numbers come back on several
        // pages, as 14 does, so an identifier alone doesn't tell one home.
        part.cards = [.. part.cardTransList.Select(home => new Card { _identifier = home.Name })];
        part.problems = [.. post.Select(p => Ask(p.Line, $"{p.One},{p.Other}"))];
        part.obj_1 = WithEachQuestion(post[..5].Select(p => p.Page)).Fill();
        // Five empty nodes keep the index equal to the question number: the sixth page has to be
        // at 5. The split at five here must agree with the 5 in C4_L04_V8.TellQuestion.
        part.obj_2 = Later(WithEachQuestion([.. post[..5].Select(_ => AsOne()), .. post[5..].Select(p => p.Page)]).Fill());
        // Snail has written to him.
        return WithCounter(Scene(part, part.obj_1, part.obj_2, part.postman), part,
            View(Place.Bedroom, Mood.Night, 1.3f, 0, 60,
                Pic("pillow", -250, -40, 900).Floating(),
                Friend("fox", -250, Pose.Hold, 1.45f, -490, "thank-you letter", "nightcap").Feels(Feeling.Happy),
                Duvet(0, -470, 2000, 260, Color.Blue),
                Friend("snail", 560, Pose.Stand, 1.6f, -370).Floating()).Bare())
            .Ends("fox happy", "Everybody has a letter. And this one is for me!");
    }
}
