/*
 * Builds a matching round in which old things are dragged from the left half to their modern
 * friends on the right, in sets of three. V5 works from one table of pairs; questions, cards,
 * slots and follow-up pages are derived from it or lined up with it by index, so a new row also
 * needs a page and a place in old. The slots are made before the scene is put together, because
 * the scene reads them from part.
 */
namespace Kestova.Camps;

// Old things find their new friends, and one sees what is better about them.
public sealed partial class C6_L20
{
    /// <summary>
    /// Then is the identifier of a card and Now the name of its slot, and an answer joins the two
    /// with a comma, as in "candle,lamp". The rows go in threes: 0 to 2 are the first set, 3 to 5
    /// the next.
    /// </summary>
    public Node V5()
    {
        (string Then, Sprite Old, string Now, Sprite New, string Line)[] pairs =
        [
            ("candle", "🕯️", "lamp", "💡", "You can't blow out a lamp! It has a switch."),
            ("horse", "🐎", "car", "🚗", "A car doesn't eat apples."),
            ("letter", "✉️", "mobile phone", "📱", "A letter takes three days, and a message takes one second."),
            ("sailing ship", "⛵", "motor ship", "🚢", "No wind today? The motor ship doesn't mind."),
            ("bucket", "🪣", "tap", "tap", "Water comes out of the wall! The bucket can rest."),
            ("bike", "🚲", "motorbike", "🏍️", "On a bike, my own legs are the motor."),
            ("feather", "🪶", "pen", "🖊️", "Thank you, goose! Keep your feather."),
            ("painting", "🖼️", "camera", "📷", "Click! The painter needs a week for that."),
            ("broom", "🧹", "vacuum cleaner", "vacuum-cleaner", "Vroom! The vacuum cleaner is eating Fox's sock."),
            ("hourglass", "⌛", "watch", "⌚", "The sand sleeps, but the watch goes tick, tock."),
            ("abacus", "🧮", "computer", "💻", "Click, clack! An abacus never needs a plug."),
            ("scroll", "📜", "book", "📖", "A book doesn't roll off the table."),
        ];
        static Node Who(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds);
        // What each pair says, large.
        Node[] pages =
        [
            Close(Place.LivingRoom, Mood.Night, Who("mouse", -400, Pose.Shout, 1.4f).FacingRight(), Pic("💨", -60, 0, 300).Moves(120, 20, .1f, .8f), Pic("💡", 430, -60, 640).Wobbles(5, .8f)),
            Close(Place.Farm, Mood.Day, -200, Who("fox", -130, Pose.Hold, 1.2f, "🍎").FacingRight().Feels(Feeling.Surprised), Pic("🚗", 480, -130, 700), Friend("🐎", -640, Pose.Stand, 1, -430).Feels(Feeling.Hungry)),
            Close(Place.Hills, Mood.Day, 200, Who("snail", -420, Pose.Stand, 1.7f).FacingRight().Moves(-360, -430, .1f, 3), Pic("✉️", -560, 90, 300).Moves(-500, 90, .1f, 3), Pic("📱", 420, -130, 560), Pic("💬", 640, 250, 330).Comes(.3f)),
            Close(Place.Sea, Pic("⛵", -480, -20, 560), Pic("💤", -300, 300, 230).Comes(.3f), Pic("🚢", 900, -30, 760).Moves(300, -30, .1f, 1.6f)),
            Close(Place.Bathroom, Pic("🛁", -300, -190, 720), Pic("tap", -330, 190, 400),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic("💧", -280, 30, 170).Moves(-280, -140, i * .5f, .5f))), Pic("pillow", 560, -330, 480),
                Pic("🪣", 500, -190, 430).Turned(70), Pic("💤", 620, 130, 260).Comes(.4f)),
            Close(Place.Mountains, Mood.Day, 200, Friend("bear", -330, Pose.RideABike, 1.3f, -430).Feels(Feeling.Effort).Moves(-230, -430, .1f, 2),
                Pic("💦", -560, 230, 200).Comes(.3f), Pic("🏍️", -1200, -190, 560).Mirrored().Moves(560, -190, .3f, 1.2f)),
            Close(Place.Farm, Mood.Evening, 200, Pic("🪿", -300, -90, 680), Pic("🪶", 60, 90, 300).Moves(-180, -20, .3f, 1), Who("jun", 520, Pose.Hold, 1.25f, "🖊️")),
            Close(Place.Garden, Mood.Day, -200, Who("bear", -60, Pose.Cheer, 1.15f).Feels(Feeling.Tired), Who("panda", -640, Pose.Paint, 1.05f), Who("mei", 560, Pose.TakeAPhoto, 1.2f)),
            Close(Place.Bedroom, Who("fox", -480, Pose.Point, 1.3f).FacingRight().Feels(Feeling.Surprised), Pic("vacuum-cleaner", 400, -110, 680), Pic("🧦", -200, -300, 260).Moves(700, -290, .2f, .8f)),
            Close(Place.Beach, Mood.Evening, Pic("⌛", -400, -60, 640).Turned(80), Pic("💤", -220, 260, 260).Comes(.3f), Pic("⌚", 400, -30, 640).Wobbles(10, .1f).Wobbles(10, .6f).Wobbles(10, 1.1f)),
            Close(Place.Classroom, Who("panda", -480, Pose.Count).Feels(Feeling.Proud), Pic("🧮", 20, -100, 560), Pic("💻", 640, -190, 460), Pic("💤", 660, 130, 230).Comes(.3f)),
            Close(Place.Library, Table(-150, -430, 900, 260), Pic("📖", -330, -60, 400), Pic("📜", 60, -40, 360).Moves(440, -330, .2f, 1).Turns(-330, .2f, 1), Who("owl", 720, Pose.Head, .95f).Feels(Feeling.Surprised)),
        ];
        const float size = 400;
        var part = new C6_L20_V5 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        // The first and the last entry have no answer, so the question for pairs[i] is problems[i
        // + 1].
        part.problems =
        [
            Ask("Bring the old things to the new ones!"),
            .. pairs.Select(p => Ask(p.Line, $"{p.Then},{p.Now}")),
            Ask("Everything has a friend now. Old things are cool, too!"),
        ];
        // Of three that stand there together none stands where its friend does.
        int[] old = [2, 0, 1, 4, 5, 3, 8, 6, 7, 10, 11, 9];
        // A row may change places only inside its own three, or its card would turn up in a set
        // without its slot. Place 0 shows row 2, so the letter is at (-720, 200) while the mobile
        // phone is at right[2], (480, -170). Both card lists walk through old alike and agree by
        // index.
        part.dragItems = [.. old.Select(i => new Card { _identifier = pairs[i].Then, _sprite = pairs[i].Old })];
        part.dragItemList = [.. old.Select(i => DragCard(pairs[i].Then, size, size, pairs[i].Old))];
        // The upper two are 470 apart, so bubbles 440 wide keep 30 between them, and the inner
        // ones end 17 short of the white bar.
        Vector2[] left = [new(-720, 200), new(-250, 200), new(-480, -170)], right = [new(250, 200), new(720, 200), new(480, -170)];
        // Slots keep the order of pairs, unlike the cards. Arguments are evaluated from left to
        // right, so now is filled before Instead takes it, and Instead needs that very node, the
        // word in this slot.
        PlacesFor(part,
        [.. pairs.Select((p, i) => Group(p.Now, right[i % 3].X, right[i % 3].Y, size, size,
            new Shape { Color = Color.Clear },
            Now(p.Now, out var now),
            // Both have room side by side.
            Later("right",
                Group("", 0, 0, size, size,
                    new Shape { Color = "#E9FBDD", Radius = 60, Border = 12, BorderColor = Color.Green, Touchable = false },
                    new Sparkling(), new Instead { of = now },
                    Pic(p.Old, -92, -28, 236, new Springy()), Pic(p.New, 94, -28, 240, new Springy()), Pic("❤️", 0, 142, 100).Comes(.3f)))))]);
        // The places come back with each set: card 4 gets the home of card 1, (-250, 200).
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, left[i % 3].X, left[i % 3].Y).AsThing())];
        // Twelve pairs make four groups, and group 1 takes slots and homes 3 to 5. The division
        // drops a remainder, so a thirteenth pair would be in no group.
        return On(Place.LivingRoom,
            Scene(part,
                // Long ago is on the left, and tomorrow on the right.
                Half(-480, new(Place.Castle, Mood.Evening)), Half(480, new(Place.FutureCity)), Box(0, 0, 26, 1080, 13, Color.White),
                // Each thing floats in a soap bubble.
                AsOne(left.Concat(right).Select(at => Oval(at.X, at.Y, 440, 440, "#FFFFFFB0", "#BFE6FF60"))),
                Group("sets", 0, 0, 0, 0, [new SetsInTurn { Places = part.slotItemList }, .. Enumerable.Range(0, pairs.Length / 3).Select(set =>
                    Group("set", 0, 0, 0, 0, [.. part.slotItemList.Skip(set * 3).Take(3), .. homes.Skip(set * 3).Take(3)]))]),
                SeenThen(part.slotItemList, pages)));

        // Halves 960 wide, centred at -480 and 480, meet at 0, where the white bar covers the
        // seam. The mask keeps each landscape on its own side.
        static Node Half(float x, Backdrop time) => Group("half", x, 0, 960, 1080, new Mask(), Landscape(time));

        static Node Now(string word, out Node now) => now = Text(word, 76, 0, 0, size * .9f, size * .6f, weight: 800);
    }
}
