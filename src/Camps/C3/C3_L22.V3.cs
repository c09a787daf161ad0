/*
 * Sets up seven guests, a fork and chopsticks for C3_L22_V3, and lets OneIsAsked choose who is
 * seen. The lists there hold bare numbers: Item counts in dragItems and Slot in food, so the order
 * here must fit them. The thirteen problems are six shown drops and then seven for the child, and
 * Places gives the guest for each, which steers both the landscapes and OneIsAsked.
 */
namespace Kestova.Camps;

// There are no chairs, so seven guests sit on whatever they find. Each of them needs something else: a fork or chopsticks. What it is for lies under a lid until it comes.
public sealed partial class C3_L22
{
    public Node V3()
    {
        (string Name, string Who, Backdrop Where, Sprite Seat)[] food =
        [
            ("cake", "mei", new(Place.Party), "🎁"),
            ("pie", "bear", new(Place.Garden), "scenery/flower tub"),
            ("ham", "fox", new(Place.CampSite, Mood.Night), "🪵"),
            ("noodles", "jun", new(Place.Market), "🎃"),
            ("rice", "rabbit", new(Place.River, Mood.Evening), "🍄"),
            ("dumplings", "panda", new(Place.Snow), "🛷"),
            ("sushi", "pip", new(Place.Beach), "🐢"),
        ];
        // The hand rests here after each shown drop, close to the chopsticks at (780, -240).
        var part = new C3_L22_V3 { vecArrowLastPos = new(820, -330) };
        part.problems =
        [
            Ask("We eat cake with a fork."),
            Ask("We eat pie with a fork."),
            Ask("And we eat ham with a fork."),
            Ask("We eat noodles with chopsticks."),
            Ask("We eat rice with chopsticks."),
            Ask("And we eat dumplings with chopsticks."),
            Ask("Now you! Jun wants chopsticks for his noodles."),
            Ask("<by=fox>I can't eat the ham. I need a fork!"),
            Ask("Rabbit wants to eat her rice with chopsticks."),
            Ask("Yum! Cake! Mei needs a fork."),
            Ask("Oh! Pip has some sushi. Give her the chopsticks."),
            Ask("The pie is hot. Bear wants a fork."),
            Ask("And now the dumplings! I love chopsticks."),
        ];
        part.slotItems = [.. food.Select((f, i) =>
        {
            var small = IsSmall(f.Who);
            Node Sits(Feeling feels, Sprite? holds, params IEnumerable<IPiece?> with) => AsOne([Pic(f.Seat, 0, -180, 500), Friend(f.Who, 0, Pose.Sit, small ? 1.35f : 1.15f, -265, holds).Feels(feels), .. with]);
            Node Served(Sprite plate) => Pic(plate, 0, -60, 280);
            // Fill switches between "normal" and "right", and Demonstrate sends the hand to
            // "location", so these three names must stay. The slotIdx has to be the place in food,
            // for that is what CheckDroppedItem compares.
            return Group(f.Name, 0, 0, 620, 640,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                Named("normal", Sits(Feeling.Hungry, null, AsOne(new TurnsWithQuestions { Each = 6 }, Later(Served($"{f.Name} on a plate")), Later(Served("lid on a plate")), Later(Served("lid on a plate"))))),
                Later("right", Sits(Feeling.Yummy, $"{f.Name} on its way", Served($"{f.Name} on a plate"))),
                Group("location", 40, -110, 0, 0));
        })];
        // The fork is 0 and the chopsticks are 1, as in shown and asked.
        Node[] homes = [DropQuiz.Lying("fork on the cloth", 0, 500, -240, 330), DropQuiz.Lying("chopsticks on the cloth", 1, 780, -240, 330)];
        part.dragItems = [.. homes.Select(h => h[0])];
        return On(Place.Restaurant, Scene(part,
        [
            new DragDropPart(),
            WithEachQuestion(C3_L22_V3.Places.Select((place, i) => Landscape(new(food[place].Where.Place, food[place].Where.Mood), 1.4f, i % 3 * 150 - 150, 80))),
            Rug(640, -270, 620),
            AsOne([new OneIsAsked { Guests = part.slotItems, Order = C3_L22_V3.Places }, part.slotItems[0], .. part.slotItems[1..].Select(Later)]),
            .. homes,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]));
    }
}

/// <summary>Beside whoever is asked about, who was served before eats on.</summary>
public sealed class OneIsAsked : Component
{
    public Node[] Guests = [];

    /// <summary>Whose turn it is with each question.</summary>
    public int[] Order = [];

    /// <summary>
    /// Starts at -1, so that question 0 counts as new in the first frame.
    /// </summary>
    int asked = -1;

    protected override void OnFrame()
    {
        var question = Node.Above<QuizPart>()!.questionNum;
        if (question == asked || question < 0 || question >= Order.Length) return;
        asked = question;
        foreach (var guest in Guests) guest.Hide();
        // At question 6 nobody sits beside Jun, because ShowQuestion has emptied the slots before
        // the child begins.
        if (question > 0 && Guests[Order[question - 1]]["right"].Active) Seat(Order[question - 1], -640, .8f);
        Seat(Order[question], -40, 1);
    }

    /// <summary>
    /// The height keeps the seat on the ground: what is at -330 in the group stays there at any
    /// size. With .8 it is -330 * .8 - 66 = -330.
    /// </summary>
    void Seat(int guest, float x, float size)
    {
        Guests[guest].Show();
        (Guests[guest].Position, Guests[guest].Zoom) = (new(x, (size - 1) * 330), size);
    }
}
