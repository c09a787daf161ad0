using static Kestova.Camps.Teeth;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Hippo's teeth are even larger, and Mouse is everybody's dentist.
public sealed partial class C6_L15
{
    const string Hippo = "🦛";

    // Above the cards.
    const float Feet = -118;

    static Node Patient(float x, Pose pose = Pose.Stand) => Friend(Hippo, x, pose, 1.45f, Feet);

    public Node V5()
    {
        static Node Room(Backdrop where, int i, params IEnumerable<IPiece?> with) => View(where, 1.3f + i % 2 * .2f, i * 100 - 200, 170, with);
        static Node Crocs(Pose pose, Sprite? holds = null) => Croc(-330, pose, .95f, holds, Feet);
        (string Name, Sprite Picture, string Line, string Right, string Hint, string Explained, Node Before, Node After)[] asked =
        [
            ("toothbrush", "🪥", "It's eight o'clock in the evening, and your teeth feel furry.", "Two minutes, round and round!",
                "It has a long arm and short hair.", "You brush your teeth in the morning and in the evening.",
                Room(new(Place.Bathroom, Mood.Night), 0, Clock(8, 0, 430, 160, 560), Crocs(Pose.Mouth).Feels(Feeling.Yucky)),
                Room(new(Place.Bathroom, Mood.Night), 0, Clock(8, 2, 430, 160, 560), Crocs(Pose.BrushTeeth), Pic("🫧", -60, 330, 200).Comes(.2f))),
            ("dentist", Doing("mouse", Pose.Hold, "🔦"), "\"My tooth hurts!\" says Hippo. Who looks at it?", "She needs a very long lamp.",
                "She is small, and she has a lamp.", "When you have toothache, you go to the dentist.",
                Room(new(Place.Hospital), 1, Patient(100), Pic("💥", -380, 60, 290).Floating()),
                Room(new(Place.Hospital), 1, Patient(180), Mouse(-560, Pose.Hold, 1.3f, Feet, "🔦").FacingRight())),
            ("apple", "🍎", "Hippo wants something sweet that is healthy, too.", "Crunch! One bite, and it's gone.",
                "It's red, and it grows on a tree.", "An apple is sweet and healthy.",
                Room(new(Place.Garden), 2, Patient(0), Pic("💭", 620, 280, 430).Floating()),
                Room(new(Place.Garden), 2, Patient(0, Pose.Cheer), Pic("🍎", -560, 0, 400).Floating().Moves(-330, 60, .2f, .5f).Leaves(.8f), Pic("❤️", 560, 300, 230).Comes(.9f))),
            ("water", "💧", "After the lemonade your mouth is sticky.", "Blub, blub, and out again!", "You can see through it.",
                "Water washes the sugar away.",
                Room(new(Place.Kitchen), 3, Crocs(Pose.Mouth).Feels(Feeling.Yucky), Pic("lemonade", 430, -60, 560).Floating()),
                Room(new(Place.Kitchen), 3, Crocs(Pose.Drink, Drinks.Water), Pic("💦", 330, 130, 430).Floating().Comes(.3f), Mouse(620, Pose.Shrug, 1.2f, Feet).Feels(Feeling.Surprised))),
            ("scarf", "🧣", "It's cold outside, and his neck wants to be warm.", "Hippo needs three of them.",
                "It's long, and it goes round and round.", "A scarf keeps his neck warm.",
                Room(new(Place.Snow), 4, Patient(0).Trembles(), Pic("❄️", -640, 330, 230).Floating(), Pic("❄️", 640, 330, 200).Floating()),
                Room(new(Place.Snow), 4, Patient(0, Pose.Cheer), 
                    AsOne(new[] { "#3D9BFF", "#FFC93C", "#F0485C" }.Select((colour, i) => AsOne(
                        Stroke("M 0 0 C 10 60 -6 90 4 150", 60, colour, ((Color)colour).Darker(.2f)).At(i * 74 - 84, -50 + i * 20),
                        Stroke("M -124 0 C -70 46 70 46 124 0", 62, colour, ((Color)colour).Darker(.15f)).At(-8, 26 + i * 46)))),
                    Mouse(640, Pose.Clap, 1.3f, Feet))),
        ];
        var part = new C6_L15_V5 { dragMode = ITemDragDropMode.SlotItemShowAndReturn, wrongMaxCount = 1 };
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{a.Name},place {i + 1}", a.Hint))];
        PlacesFor(part, [.. asked.Select((a, i) => Later(Group($"place {i + 1}", 0, 0, World.Width, World.Height, new Shape { Color = Color.Clear }, Named("image", a.Before), Later("right", a.After), WrongSign(260))))]);
        foreach (var (card, a) in part.slotItems.Zip(asked)) (card._rightdescription, card._rightaudio) = (a.Right, Spoken(a.Right));
        part.dragItems =
        [
            .. asked.Select(a => new Card { _identifier = a.Name, _sprite = a.Picture, _wrongdescription = a.Explained, _wrongaudio = Spoken(a.Explained) }),
            new Card { _identifier = "list", _sprite = "📝" },
        ];
        part.dragItemList = [.. part.dragItems.Select(c => DragCard(c._identifier, 330, 236, c._sprite))];
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, i * 380 - 380, -248))];
        return On(Place.Hospital, Scene(part, Group("slot", 0, 0, 0, 0, part.slotItemList), AsOne(homes), FewAtOnce.Of(part.dragItemList, homes, 3)));
    }

    // A tooth says what it thinks of each dish.
    public Node V8()
    {
        const float x = 400, y = 100, mouth = -560;
        (string Name, Sprite[] Pictures, bool IsGood, string Line)[] food =
        [
            ("carrot", ["🥕"], true, "What do your teeth say to this carrot?"),
            ("bag of sweets", ["🍬", "🍭", "🍬"], false, "A bag of sweets before bed! Hmm."),
            ("water", [Drinks.Water], true, "Water after lunch? Glug!"),
            ("chocolate egg", [ChocolateEgg], false, "A chocolate egg, and no toothbrush in the house!"),
            ("milk", [Groceries.Milk], true, "Milk from a happy cow."),
            ("ten lollies", [.. Enumerable.Repeat((Sprite)"🍭", 10)], false, "\"You mustn't eat so many!\" says Mouse. Ten lollies!"),
            ("broccoli", ["🥦"], true, "Crunch! Broccoli, with its little green hair."),
            ("lemonade", ["lemonade", "lemonade"], false, "Lemonade for breakfast, lemonade for lunch …"),
            ("cheese", ["🧀"], true, "A piece of cheese, says Dentist Mouse."),
            ("sugar with honey", ["sugar-bowl", "🍯"], false, "Sugar on sugar, with honey on top!"),
        ];
        var part = new C6_L15_V8
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            problems = [.. food.Select(f => Ask(f.Line, $"{(f.IsGood ? "good" : "bad")},{f.Name}"))],
        };
        Node[] dishes = [.. food.Select(Dish)];
        PlacesFor(part, dishes);
        part.dragItems = [new() { _identifier = "good", _sprite = Tooth(true, "happy") }, new() { _identifier = "bad", _sprite = Tooth(false, "sad") }];
        part.dragItemList = [.. part.dragItems.Select(c =>
        {
            var card = DragCard(c._identifier, 400, 190, c._sprite);
            card["face"]["Image"].Fill(14).At(-95, 0);
            return card.With(Text(c._identifier, 80, 85, 0, 220, weight: 800));
        })];
        // Crocodile's teeth are brown, and each right answer brushes one of them.
        const float size = .7f;
        static Node OneTooth(int tooth, Color color, Node? shines = null)
        {
            var isAbove = tooth < 5;
            var root = Root(tooth % 5 * 3 + (isAbove ? 1 : 16));
            return Group($"tooth {tooth}", mouth + root.X * size, 60 + (root.Y + (isAbove ? -56 : 56)) * size, 0, 0,
                Pic($"pointed tooth/{color}/{(isAbove ? "above" : "below")}", 0, 0, 128 * size), shines);
        }
        static Node Table() => AsOne(
            Flat("table", 0, -330, 1960, 440, "#E5B07C", 0),
            Jaws(mouth, 60, size),
            AsOne(Enumerable.Range(0, 10).Select(i => OneTooth(i, "#A9713F").With(answer: 0))),
            AsOne(Enumerable.Range(0, 10).Select(i => OneTooth(i, Color.White, Big("✨", 0, 0, 110)).With(answer: i * 7 % 10 + 1))),
            Mouse(mouth, Pose.Hold, .72f, -90, "🪥"));
        return WithCounter(On(Place.Kitchen, Scene(part,
            Group("first dishes", 0, 0, 0, 0, [Table(), .. dishes[..6]]),
            Later(Group("other dishes", 0, 0, 0, 0, [Table(), .. dishes[6..]])),
            // One dish at a time is on the table.
            AsOne(new AFewAtATime { things = dishes, from = x, now = [.. food.Select((_, i) => $"{i}")] }),
            Group("cards", x, -255, 0, 0, part.dragItemList.Select((card, i) => Home(card, i * 470 - 235))))), part,
            At(Place.Bathroom, 1.4f, 0, new Confetti(), Croc(-430, Pose.Cheer, 1.15f, y: -430).Feels(Feeling.Happy), Pic("✨", -700, 230, 230).Comes(.2f), Mouse(330, Pose.Jump, 1.8f, -430, "🪥")))
            .Ends("mouse", "Look! Sixty white teeth!");

        static Node Dish((string Name, Sprite[] Pictures, bool IsGood, string Line) food)
        {
            var many = food.Pictures.Length;
            Node Served() => AsOne(many > 3 ? Enumerable.Range(0, many).Select(i => Pic(food.Pictures[i], i % 5 * 150 - 300, -60 + i / 5 * 130, 260).Floating()) : SideBySide(many, 280).Zip(food.Pictures, (at, picture) => Pic(picture, at, 10, many == 1 ? 460 : 380).Floating()));
            var served = Served();
            // Crocodile eats what is good, and the rest flies out of the window.
            var goes = Served().Moves(food.IsGood ? mouth - x : -440, food.IsGood ? -60 : 40, .1f, .6f).Grows(food.IsGood ? .3f : .05f, .1f, .6f).Leaves(.75f);
            return Group(food.Name, x, y, 1100, 520,
            [
                new Shape { Color = Color.Clear },
                Oval(0, -215, 900, 130, Color.White, "#DCE6F2"), Oval(0, -205, 680, 80, "#EEF3F9"),
                served,
                Later(Group("right", 0, 0, 0, 0, new Instead { of = served }, goes, Pic(Tooth(food.IsGood, food.IsGood ? "happy" : "sad"), 0, 20, 460).Floating().Comes(.7f),
                    // A white tooth sings, and a brown one groans.
                    AsOne(food.IsGood ? [Pic("🎶", -320, 150, 260).Floating().Wobbles(12, .8f), Pic("🎵", 330, 190, 210).Floating().Wobbles(12, 1)] : [Text("Ouch!", 140, -20, 300, 500, color: Color.Red, weight: 800).Wobbles(8, .8f), Pic("💢", 330, 130, 210).Floating()]).Comes(.8f))),
                WrongSign(260),
            ]);
        }
    }
}
