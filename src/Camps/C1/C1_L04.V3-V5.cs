/*
 * Builds three scenes about the numbers six to ten: V3 lets women and then men arrive one by one,
 * V4 holds up nought to ten fingers, and V5 hangs Teddy from twelve balloons. Each of these
 * methods makes a part object, fills its fields with nodes, hides what is not to be seen yet and
 * returns the finished scene. Lists that belong together, such as places and fronts in V4 or rides
 * and spoken lines in V5, share one order, so an entry has to be added or moved in all of them.
 * Joins, Hand and Rider build the pieces that repeat.
 */
namespace Kestova.Camps;

// Women on a steamer, men in a choir, ten fingers, and balloons that carry somebody.
public sealed partial class C1_L04
{
    /// <summary>
    /// Some code takes skins with % 5, so it needs at least five entries. V3 wraps men by its own
    /// length, but V6 reads men[0] to men[4] directly.
    /// </summary>
    static readonly string[] skins = ["🏻", "🏽", "🏿", "🏼", "🏾"], men = ["🧔🏻", "👳🏾", "👴🏻", "🧔🏿", "👴🏾", "🧔🏼", "🧔🏽", "👳🏻"];

    public Node V3()
    {
        var part = new C1_L04_V3();
        string[] numbers = ["Six", "Seven", "Eight", "Nine", "Ten"];
        // Gives ten lines, five for the women and then five for the men. The first of each five
        // counts six at once, and the other four add one person each: "Look! Six women.", then
        // "One more! Seven women."
        Tell(part, [.. new[] { "women", "men" }.SelectMany(who => numbers.Select((n, i) => i == 0 ? $"Look! {n} {who}." : $"One more! {n} {who}."))]);
        // A steamer with two decks, and Teddy sleeps at its bow.
        part.womenParent = Group("women", 0, 0, World.Width, World.Height, Enumerable.Range(0, 10).Select(i =>
            Joins($"women {i + 1}", "👩" + skins[(i + i / 5) % 5], i, i < 5 ? new(-800 + i * 275, 20) : new(-740 + i % 5 * 272, -335), i < 5 ? .64f : .75f, "☀️", new(765, 330), holds: i < 5 ? new Sprite[] { "👜", "☕", "📖", "💐", "📱" }[i * 2 % 5] : null)));
        // On its upper deck stand five, and the others before it.
        Before(part.womenParent[0], AsOne(Box(-240, -240, 1400, 460, 30, "#FFF8EA", "#F3DDBB"), Box(-240, 0, 1470, 60, 30, "#5DA8FF", "#2F74D0")));
        // The light rim repeats the upper edge of the hull's path, so the two have to change
        // together.
        part.boat = Group("boat", 0, 0, 0, 0,
            Cut("M -960 0 Q 0 70 960 -60 Q 880 210 700 300 H -720 Q -900 200 -960 0 Z", 0, "#F2705A", "#B73F4C").At(0, -190),
            Stroke("M -960 0 Q 0 70 960 -60", 34, "#FFF3DC", "#F0C98A").At(0, -190));
        part.passenger = Group("passenger", 0, 0, 0, 0, Teddy("asleep", with: Big("💤", -300, 330, 190)).At(755, -75).Sized(.5f));
        // The men sing a lullaby, on two steps so that all of them are seen.
        static Node Sleeper() => AsOne(Pic("armchair", 0, -20, 800), Teddy("asleep", with: Big("💤", 300, 330, 190)).At(0, 20).Sized(.72f)).At(755, -230).Sized(.58f);
        // Kept in a variable because the tenth man's group must name this very node in Instead.
        // Each call of Sleeper builds a new one.
        var quiet = Sleeper();
        // Adding i / 5 shifts the second row by one head. The sixth woman gets skins[1] that way,
        // where i % 5 alone would repeat the head of the first. Here the index wraps after eight
        // heads, so the eighth man is men[0] again. The second row also stands 110 further right,
        // so that it shows between the men of the first.
        part.menParent = Later("men", Page(Place.Theatre,
            Enumerable.Range(0, 10).Select(i => Joins($"men {i + 1}", men[(i + i / 5) % men.Length], i,
                new(-790 + i % 5 * 252 + i / 5 * 110, i < 5 ? -70 : -390), .72f, "⭐", new(755, 260), Pose.Sing))));
        // Steps and sleeper belong to the first man's group, so they come with him and lie behind
        // the men who follow.
        Before(part.menParent[0], AsOne(Box(-250, -230, 1400, 320, 20, "#C98E5C", "#8E5430"), Box(-250, -76, 1430, 34, 16, "#E8B98A", "#C98E5C"), quiet));
        // Ten are so loud that even the armchair dances.
        Before(part.menParent[9], AsOne(new Instead { of = quiet }, Sleeper().Wobbles(9, .6f).Wobbles(9, 1.3f).Wobbles(9, 2)));
        // The decks, the steps and both armchairs are inside these groups by now, so they are
        // hidden along with their person.
        foreach (var person in part.womenParent.Children.Concat(part.menParent.Children)) person.Hide();
        // The order is the depth: the hull comes after the women and covers the lower ones in
        // part, the swell covers the hull, and the men's page lies over the whole steamer.
        return On(Place.Sea, Scene(part, part.passenger, part.womenParent, part.boat, Pic("scenery/swell", 0, -540, 2300), part.menParent));

        // Index 0 puts the piece ahead of the children that are already there, so it lies behind
        // the person.
        static void Before(Node person, Node piece) => person.Add(piece, 0);
    }

    /// <summary>Who comes after the sixth has a way of their own, and a sun or a star says how many they are.</summary>
    static Node Joins(string name, string head, int i, Vector2 place, float size, Sprite sign, Vector2 number, Pose does = Pose.Stand, Sprite? holds = null)
    {
        // They jump, fly, or come down under an umbrella. The last one blows a trumpet at the sleeper.
        (Vector2 From, Pose Comes, Pose Plays, Pose Does)[] late =
        [
            (new(1200, 100), Pose.Jump, Pose.Drum, Pose.PlayTheGuitar),
            (new(-1200, 300), Pose.Fly, Pose.PlayTheGuitar, Pose.TakeAPhoto),
            (new(place.X, 700), Pose.Shelter, Pose.PlayTheViolin, Pose.Eat),
            (new(1200, 500), Pose.Fly, Pose.PlayTheTrumpet, Pose.PlayTheTrumpet),
        ];
        Node who;
        // The first six are in their places from the start, and whoever holds something takes that
        // pose in place of does. Later ones ignore holds.
        if (i < 6) who = Friend(head, place.X, holds is null ? does : Pose.Hold, size, place.Y, holds);
        else
        {
            // There are four entries for i = 6 to 9, so an eleventh person would run past the end
            // of late.
            var (from, comes, plays, deed) = late[i - 6];
            who = Friend(head, from.X, comes, size, from.Y);
            if (i == 9) who.Mirrored();
            // Two legs of .5 each meet halfway across, at least 200 high. The seventh man goes
            // from (1200, 100) to (-428, -390) by way of (386, 200), as 100 - 150 would be too
            // low. At 1 he has arrived, and singers start to play while the others do their deed.
            who.Moves((from.X + place.X) / 2, Math.Max(from.Y - 150, 200), 0, .5f).Moves(place.X, place.Y, .5f, .5f).Does(does == Pose.Sing ? plays : deed, 1);
        }
        // All ten signs share one spot, so the sign of the latest covers the number before it.
        return Group(name, 0, 0, World.Width, World.Height, who,
            Pic(sign, number.X, number.Y, 360, new Springy(), Text($"{i + 1}", 150, 0, 0, 260, 270, "#B23A1A", weight: 800)));
    }

    public Node V4()
    {
        var part = new C1_L04_V4();
        // The index is the count, from 0 to 10. Up to five, one hand in the middle will do. Beyond
        // that the left hand is full and the right one shows the rest, so 7 is 5 and 2.
        part.fingersList = [.. Enumerable.Range(0, 11).Select(count => Group($"{count} fingers", 0, 0, 1500, 760, count <= 5 ? [Hand(0, count, false).Sized(1.5f).At(0, -100)] : [Hand(0, 5, false).Sized(1.25f).At(-500, -60), Hand(0, count - 5, true).Sized(1.25f).At(500, -60)]))];
        // What remains visible is index 0, the hand with no finger up.
        foreach (var hands in part.fingersList[1..]) hands.Hide();
        part.fingerParent = Group("hands", 0, 1000, 1500, 760, part.fingersList);
        // From sunrise to bedtime.
        (Backdrop Where, Node Front)[] day =
        [
            (new(Place.Garden), AsOne(Pic("🌞", 560, 300, 300), Pic("scenery/white fence", -480, -370, 1000).Floating(), Pic("scenery/white fence", 480, -370, 1000).Floating())),
            (new(Place.Sea), Pic("scenery/swell", 0, -480, 2300)),
            (new(Place.Jungle), AsOne(Pic("scenery/bush", -560, -430, 900), Pic("scenery/bush", 300, -450, 900), Pic("scenery/bush", 880, -420, 700))),
            (new(Place.Party), AsOne(Pic("🎂", 0, -290, 340), new Confetti())),
            (new(Place.Hills, Mood.Evening), AsOne(Pic("scenery/wheat", 0, -430, 2300))),
            (new(Place.Bathroom) { Without = Furnishing.Bath }, AsOne(Pic("scenery/long bath front", 0, -420, 1900), Pic("🫧", -730, 130, 330), Pic("🦆", 780, -210, 360).Floating())),
            (new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, AsOne(Duvet(0, -390, 2000, 360, "#7C8CF0"), Friend("teddy", 560, size: 1.3f, y: -260))),
            (new(Place.Night), AsOne(Pic("🌙", 520, 250, 380), Pic("💤", -620, 280, 230), Duvet(0, -390, 2000, 360, "#5E6FD0"))),
        ];
        // Entry i here and entry i of fronts come from the same pair in day. They are kept in two
        // groups because the hands go between them, behind the fence or the blanket and before the
        // backdrop.
        part.places = Group("places", 0, 0, World.Width, World.Height, day.Select(d => Group("place", 0, 0, World.Width, World.Height, d.Where)));
        part.fronts = Group("fronts", 0, 0, 0, 0, day.Select(d => d.Front));
        var scene = Scene(part, part.places, part.fingerParent, part.fronts);
        // Each of these four phrases has sixteen steps, counting the dashes, so they can change
        // places without upsetting the beat.
        const string up = "C3+C5 - E5 C5 G4 - E4 - F3+A4 - C5 A4 G3+G4 - - -", higher = "F3+F4 - A4 F4 C5 - A4 - G3+B4 - D5 B4 C3+C5 - - -",
            down = "C3+E5 - D5 C5 G3+D5 - B4 - A3+C5 - A4 F4 G3+G4 - - -", home = "F3+A4 - C5 A4 C3+G4 - E4 - G3+D4 E4 F4 D4 C3+C4 - - -";
        scene.Need<Speaker>().Clip = SpokenSong.Tune(.227f,
            "C3+G4 - E4 - C3+G4 - E4 - F3+A4 - G3+B4 - C3+C5 - G4 - -", up, higher, up, home, down, home, down, home);
        return On(Place.Garden, scene);
    }

    /// <summary>
    /// The first five go to the left hand and the last five to the right one, so ten raised fingers
    /// wear ten different animals.
    /// </summary>
    static readonly Sprite[] puppets = ["🐭", "🐰", "🦊", "🐻", "🐸", "🐷", "🐱", "🐶", "🐵", "🐥"];

    /// <summary>So many fingers are up, from the left to the right, and each that is up wears a puppet.</summary>
    static Node Hand(float x, int up, bool right)
    {
        Color skin = "#FFD3B0";
        // Little finger first on the left hand, thumb first on the right one.
        (float X, float Y, float Long, float Lean)[] fingers = [(-160, -60, 240, 16), (-62, -20, 310, 6), (46, -20, 330, -2), (142, -50, 290, -11), (140, -190, 270, -42)];
        // Mirrors the left hand: x and lean change their sign, and the reversal keeps the list
        // running from left to right. That is why i < up works for both hands. For six fingers the
        // right hand raises its thumb, at x = -140 with a lean of 42.
        if (right) fingers = [.. fingers.Reverse().Select(f => (-f.X, f.Y, f.Long, -f.Lean))];
        // Later pieces cover earlier ones: first the fingers, then the palm over their roots, then
        // a bent piece for each finger from index up onwards, then the sleeve. Math.Max lifts the
        // bent thumb from -190 to -60, onto the palm.
        return Group("hand", x, -40, 560, 700,
        [
            .. fingers.Select((finger, i) =>
            {
                var isUp = i < up;
                // The others are bent.
                var length = isUp ? finger.Long : 50;
                // The puppet is turned back by the finger's lean and so stays upright. It sits 30
                // below the tip, which is 90 above the middle for a length of 240. The pivot at
                // the lower end, set next, makes the finger lean from its root.
                var node = Group("finger", finger.X, finger.Y, 96, length, Smooth(0, 0, 96, length, 48, skin.Lighter(.3f), skin), isUp ? Pic(puppets[right ? i + 5 : i], 0, length / 2 - 30, 205).Turned(-finger.Lean) : null);
                (node.Pivot, node.Angle) = (new(.5f, 0), finger.Lean);
                return node;
            }),
            Smooth(0, -150, 410, 340, 150, skin.Lighter(.12f), skin.Darker(.1f)),
            Stroke("M -120 -30 Q 0 40 130 -40 M -60 80 Q -50 10 40 -10", 9, skin.Darker(.12f)).At(0, -150),
            // The others are bent over the palm.
            .. fingers.Index().Where(f => f.Index >= up).Select(f => Smooth(f.Item.X * .88f, Math.Max(f.Item.Y, -70) + 10, 92, 150, 46, skin.Lighter(.22f), skin.Darker(.06f))),
            Box(0, -400, 330, 300, 40, "#5DA8FF", "#2F74D0"), Box(0, -290, 360, 60, 30, "#8FC4FF", "#5D9DEB"),
        ]);

        static Node Smooth(float x, float y, float width, float height, float radius, Color top, Color bottom) =>
            Group("", x, y, width, height, new Shape { Color = top, Bottom = bottom, Radius = radius, Touchable = false });
    }

    /// <summary>What is left of a balloon: its paint, and which one it was.</summary>
    internal static Node Counted(int number, Vector2 at, Color colour) => Group($"{number}", at.X, at.Y, 150, 150, new Springy(),
        Pic(WhiteSplash, 0, 0, 150).Lit(colour), Text($"{number}", 72, 0, 4, 200, 200, Color.White, weight: 800));

    public Node V5()
    {
        var part = new C1_L04_V5 { clipNumberList = Spoken(Counting.Numbers) };
        // Five lines for the five rides below, in the same order: seven balloons in the forest,
        // nine in the snow, and so on.
        Tell(part, "Pop seven balloons.", "And now pop nine balloons.", "Pop six balloons.", "Wow! Pop ten balloons.", "Cake! Pop eight balloons.");
        // Teddy flies away in his sleep, and sinks into whatever is below him. In each balloon somebody waits to see that, and one of them goes along.
        const float height = 480, near = 1.33f;
        (Backdrop Where, Node Below, Sprite[] Guests, float Size, IEnumerable<Vector2> Seats, Sprite Flies)[] rides =
        [
            (new(Place.Forest, Mood.Evening), AsOne(Enumerable.Range(0, 40).Select(i => Pic(i % 3 == 0 ? "🍂" : "🍁", i * 51 - 990, -400 - i * 7 % 4 * 45, 270).Floating().Turned(i * 47))), ["🦔"], 190, Aside(4, 410, 145, -250), "🍁"),
            (new(Place.Snow), Cut("M -1000 200 V 20 Q -600 -60 -100 10 T 1000 -20 V 200 Z", 0, "#FFFFFF", "#B9CCF0").At(0, -400), ["🐧"], 130, Aside(5, 395, 122, -290), "❄️"),
            (new(Place.Mountains), Pic("scenery/swell", 0, -470, 2300), ["🦆"], 210, Aside(3, 400, 210, -285), "💦"),
            (new(Place.Bathroom, Mood.Night) { Without = Furnishing.Bath }, Pic("scenery/long bath front", 0, -420, 1900), ["🐸", "🦆", "🐙", "🐢", "🦀", "🐧", "🐌", "🐟", "🐥", "🐳"], 130, Aside(5, 395, 122, -250), "🫧"),
            (new(Place.Party), AsOne(Box(0, -480, 1840, 260, 60, "#FFE3EC", "#F5A9C0"), Cut($"M -930 30 Q -930 -40 -860 -40 H 860 Q 930 -40 930 30{string.Concat(Enumerable.Range(0, 12).Select(i => $" Q {852 - i * 155} {(i % 2 == 0 ? 170 : 110)} {775 - i * 155} 30"))} Z", 0, "#FFFFFF", "#FFE9F1").At(0, -385)), ["🐥"], 190, Aside(4, 410, 145, -270), "🍓"),
        ];
        // The riders have to exist first, because each place takes its own and the cords of the
        // balloons look up the hands of all five.
        part.riders = [.. rides.Select((_, i) => Rider(i))];
        // The rider comes before r.Below, so he sinks behind the leaves, the snow or the water.
        // Guests repeat if there are fewer of them than seats: the bathroom has ten animals for
        // ten seats, the forest one hedgehog for eight. The inner i counts seats, not rides.
        part.places = [.. rides.Select((r, i) => Group("place", 0, 0, World.Width, World.Height, r.Where, part.riders[i], r.Below,
            Group("guests", 0, 0, 0, 0, r.Seats.Select((seat, i) => Later(Group("guest", seat.X, seat.Y, 0, 0, Pic(r.Guests[i % r.Guests.Length], 0, 0, r.Size))))), Plop(r.Flies)))];
        foreach (var place in part.places[1..]) place.Hide();
        // Twelve are two more than the highest number asked for, so some are left even after ten.
        part.balloons = [.. Enumerable.Range(0, 12).Select(i =>
        {
            // Six on each side of him.
            var side = i % 2 == 0 ? "left" : "right";
            var column = i / 2 % 3;
            // For i = 7 this is the right side, column 0 and the lower row, so x = 390 and y = 380
            // - 250 = 130. Steps of 5 modulo 6 go through six colours before one returns, so i and
            // i + 6, one above the other, have the same colour.
            var balloon = Balloons.Balloon(Balloons.Colours[i * 5 % 6], (i % 2 * 2 - 1) * (390 + column * 215), (column == 0 ? 380 : 300) - i / 6 * 250, part.ClickBalloon, i, size: 220);
            // Index 0 moves the cord behind the balloon. Hands takes one anchor from each rider,
            // in the order of the rides, found by the names "left" and "right" that Rider gives.
            balloon[0].Add(Group("cord", 0, -135, 0, 0, new Line { Thickness = 5, Color = "#FFFFFFC0", Touchable = false }, new HeldBy { Hands = [.. part.riders.Select(r => r[side])] })).Index = 0;
            return balloon;
        })];
        part.pinTrans = Pin();
        return On(Place.Forest, Scene(part, Group("places", 0, 0, World.Width, World.Height, part.places), Group("sky", 0, 1000, World.Width, World.Height, part.balloons), part.pinTrans));

        // So many on the left, and as many on the right.
        static IEnumerable<Vector2> Aside(int count, float first, float step, float y) =>
            Enumerable.Range(0, 2 * count).Select(i => new Vector2(i < count ? -first - (count - 1 - i) * step : first + (i - count) * step, y));

        // What he falls into flies up on both sides.
        static Node Plop(Sprite flies) => Later("plop", AsOne(new[] { -560f, -340, 340, 560 }.Select(x => Pic(flies, x, -260, 260).Moves(x * 1.25f, Math.Abs(x) < 400 ? 130 : -20, 0, .4f))));

        // The strings hold both ends of a swing.
        Node Rider(int ride)
        {
            // Positions inside the group are relative to top, so the plank is at -420. Teddy's
            // middle is half his scaled height above it, less 12: -420 + 1.33 * 240 - 12 = -112.8.
            const float top = 100, seat = -320, half = 330;
            // The range of rides is empty for ride 0 and otherwise holds the ride before, whose
            // first guest comes along: the hedgehog from the forest flies over the snow.
            return Group("rider", 0, top, 0, 0,
                Group("left", -half, seat - top, 0, 0), Group("right", half, seat - top, 0, 0),
                Plank(0, seat - top, 2 * half + 40, 26),
                Group("teddy", 0, seat - top + near * height / 2 - 12, 0, 0,
                    Teddy("asleep", with: Big("💤", 330, 330, 170)).At(0, 0).Sized(height / Teddys),
                    AsOne(rides[Math.Max(0, ride - 1)..ride].Select(r => Pic(r.Guests[0], 0, 230, 170)))).Sized(near));
        }
    }
}
