/*
 * Builds two drag games about teeth, each as a scene round a part object that runs it. Both
 * methods start from a local table in which one row is one question, and derive the problems, the
 * places to drop on and the cards from it. An answer is written as "card,place": the first half
 * must equal a card's _identifier, the second the name of a place's group. Row order is question
 * order, since the parts find things by question number.
 */
using static Kestova.Camps.Teeth;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Hippo's teeth are even larger, and Mouse is everybody's dentist.
public sealed partial class C6_L15
{
    const string Hippo = "🦛";

    /// <summary>
    /// He stands at -400, and so does Mouse beside him at the dentist's, so that both share one
    /// floor.
    /// </summary>
    static Node Patient(float x, Pose pose = Pose.Stand, float size = 1.9f) => Friend(Hippo, x, pose, size, -400);

    // The cards hang at the right edge.
    public Node V5()
    {
        // The offset runs from -200 to 200 in steps of 100, and the scale is 1.4 or 1.7 by turns;
        // i = 3 gives 1.7 and 100. A question's two pictures pass the same i, so the scenery
        // doesn't jump when the second one covers the first.
        static Node Room(Backdrop where, int i, params IEnumerable<IPiece?> with) => View(where, 1.4f + i % 2 * .3f, i * 100 - 200, 80, with);
        static Node Crocs(float x, Pose pose, Sprite? holds = null) => Croc(x, pose, 1.35f, holds, -430);
        (string Name, Sprite Picture, string Line, string Right, string Hint, string Explained, Node Before, Node After)[] asked =
        [
            ("toothbrush", "🪥", "It's eight o'clock in the evening, and your teeth feel furry.", "Two minutes, round and round!",
                "It has a long arm and short hair.", "You brush your teeth in the morning and in the evening.",
                Room(new(Place.Bathroom, Mood.Night), 0, Clock(8, 0, 300, 130, 520), Crocs(-430, Pose.Mouth).Feels(Feeling.Yucky)),
                Room(new(Place.Bathroom, Mood.Night), 0, Clock(8, 2, 300, 130, 520), Crocs(-430, Pose.BrushTeeth), Pic("🫧", -120, 330, 220).Comes(.2f))),
            // It is a hole as large as the dentist.
            ("dentist", Doing("mouse", Pose.Hold, "🔦"), "\"My tooth hurts!\" says Hippo. Who looks at it?", "She needs a very long lamp.",
                "She is small, and she has a lamp.", "When you have toothache, you go to the dentist.",
                Room(new(Place.Hospital), 1, Patient(-130, Pose.Cheer).Feels(Feeling.Cries), Pic("💥", -330, 100, 260).Floating().Wobbles(10, .3f).Wobbles(10, 1)),
                Room(new(Place.Hospital), 1, Patient(100, Pose.Cheer), Mouse(-560, Pose.Hold, 1.4f, -400, "🔦").FacingRight(), Pic("✨", -120, 130, 200).Floating().Comes(.4f))),
            ("apple", "🍎", "Hippo wants something sweet that is healthy, too.", "Crunch! One bite, and it's gone.",
                "It's red, and it grows on a tree.", "An apple is sweet and healthy.",
                Room(new(Place.Garden), 2, Patient(-230), Pic("💭", 380, 290, 430).Floating(), Pic("❓", 385, 310, 190).Floating()),
                Room(new(Place.Garden), 2, Patient(-130, Pose.Cheer), Pic("🍎", -760, 60, 400).Floating().Moves(-330, 60, .2f, .5f).Leaves(.8f), Pic("❤️", 380, 300, 230).Comes(.9f))),
            ("water", "💧", "After the lemonade your mouth is sticky.", "Blub, blub, and out again!", "You can see through it.",
                "Water washes the sugar away.",
                Room(new(Place.Kitchen), 3, Crocs(-430, Pose.Mouth).Feels(Feeling.Yucky), Pic("lemonade", 230, -110, 640)),
                Room(new(Place.Kitchen), 3, Crocs(-530, Pose.Drink, Drinks.Water), Pic("💦", 20, 130, 400).Floating().Comes(.3f), Mouse(370, Pose.Shrug, 1.5f, -430).Feels(Feeling.Surprised))),
            ("scarf", "🧣", "It's cold outside, and his neck wants to be warm.", "Hippo needs three of them.",
                "It's long, and it goes round and round.", "A scarf keeps his neck warm.",
                Room(new(Place.Snow), 4, Patient(-130).Trembles(), Pic("❄️", -760, 230, 230).Floating(), Pic("❄️", 430, 330, 200).Floating()),
                Room(new(Place.Snow), 4, Patient(-230, Pose.Cheer),
                    AsOne(new[] { "#3D9BFF", "#FFC93C", "#F0485C" }.Select((colour, i) => AsOne(
                        Stroke("M 0 0 C 10 40 -6 60 4 100", 60, colour, ((Color)colour).Darker(.2f)).At(i * 74 - 84, -50 + i * 20),
                        Stroke("M -124 0 C -70 46 70 46 124 0", 62, colour, ((Color)colour).Darker(.15f)).At(-8, 26 + i * 46)))).Sized(1.31f).At(-230, -245),
                    Mouse(380, Pose.Clap, 1.5f, -430))),
        ];
        // Problems, places, praise and explanations are all filled in the order of the table,
        // because the part reads each of them with the same questionNum.
        var part = new C6_L15_V5 { dragMode = ITemDragDropMode.SlotItemShowAndReturn, wrongMaxCount = 1 };
        // The first answer becomes "toothbrush,place 1". The comma parts card from place, so it
        // can't be used in a name.
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{a.Name},place {i + 1}", a.Hint))];
        // The names are what the part looks up: it wakes "image" for a question, shows "right"
        // after a right card and "wrong" after a mistake. "right" comes after "image" and so lies
        // over it.
        PlacesFor(part, [.. asked.Select((a, i) => Later(Group($"place {i + 1}", 0, 0, World.Width, World.Height, new Shape { Color = Color.Clear }, Named("image", a.Before), Later("right", a.After), WrongSign(260))))]);
        // This needs slotItems to be filled already, so it has to follow PlacesFor. Zip stops at
        // the shorter list, and with too few entries the praise would go missing without an error.
        foreach (var (card, a) in part.slotItems.Zip(asked)) (card._rightdescription, card._rightaudio) = (a.Right, Spoken(a.Right));
        // After too many mistakes the part reads the explanation from dragItems[questionNum], so
        // the five answers come first and in question order. "list" answers no question and may
        // only stand behind them.
        part.dragItems =
        [
            .. asked.Select(a => new Card { _identifier = a.Name, _sprite = a.Picture, _wrongdescription = a.Explained, _wrongaudio = Spoken(a.Explained) }),
            new Card { _identifier = "list", _sprite = "📝" },
        ];
        part.dragItemList = [.. part.dragItems.Select(c => DragCard(c._identifier, 330, 250, c._sprite))];
        // Cards hang 275 apart, the first three at 290, 15 and -260. The other three would go on
        // downwards from -535, and so only 3 are asked for at once below.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 765, 290 - i * 275))];
        return On(Place.Hospital, Scene(part, Group("slot", 0, 0, 0, 0, part.slotItemList), AsOne(homes), FewAtOnce.Of(part.dragItemList, homes, 3)));
    }

    // Crocodile eats round the town. What is good goes in and makes a tooth white, and the rest flies away.
    public Node V8()
    {
        // These are const because the static functions OneTooth and Dish use them, and a static
        // local function can't capture a variable.
        const float x = 660, y = 130, mouth = -300, level = 15, size = 1.03f;
        (string Name, Sprite[] Pictures, bool IsGood, string Line, Backdrop Place)[] food =
        [
            ("carrot", ["🥕"], true, "What do your teeth say to this carrot?", new(Place.Garden)),
            ("bag of sweets", ["🍬", "🍭"], false, "A bag of sweets before bed! Hmm.", new(Place.Bedroom, Mood.Night)),
            ("water", [Drinks.Water], true, "Water after lunch? Glug!", new(Place.Restaurant)),
            ("chocolate egg", [ChocolateEgg], false, "A chocolate egg, and no toothbrush in the house!", new(Place.LivingRoom)),
            ("milk", [Groceries.Milk], true, "Milk from a happy cow.", new(Place.Farm)),
            ("ten lollies", [.. Enumerable.Repeat((Sprite)"🍭", 10)], false, "\"You mustn't eat so many!\" says Mouse. Ten lollies!", new(Place.Circus)),
            ("broccoli", ["🥦"], true, "Crunch! Broccoli, with its little green hair.", new(Place.Market)),
            ("lemonade", ["lemonade", "lemonade"], false, "Lemonade for breakfast, lemonade for lunch …", new(Place.Beach)),
            ("cheese", ["🧀"], true, "A piece of cheese, says Dentist Mouse.", new(Place.Hospital)),
            ("sugar with honey", ["sugar-bowl", "🍯"], false, "Sugar on sugar, with honey on top!", new(Place.Kitchen, Mood.Evening)),
        ];
        // Here two cards serve ten questions: the first answer is "good,carrot", the second
        // "bad,bag of sweets". The second half must be the name that Dish gives its group.
        var part = new C6_L15_V8
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            problems = [.. food.Select(f => Ask(f.Line, $"{(f.IsGood ? "good" : "bad")},{f.Name}"))],
        };
        Node[] dishes = [.. food.Select(f => Dish(f.Name, f.Pictures, f.IsGood))];
        PlacesFor(part, dishes);
        part.dragItems = [new() { _identifier = "good", _sprite = Tooth(true, "happy") }, new() { _identifier = "bad", _sprite = Tooth(false, "sad") }];
        part.dragItemList = [.. part.dragItems.Select(c =>
        {
            var card = DragCard(c._identifier, 350, 170, c._sprite);
            // The picture moves to the left half of the card, to leave room for the word put at
            // 72.
            card["face"]["Image"].Fill(12).At(-88, 0);
            return card.With(Text(c._identifier, 76, 72, 0, 200, weight: 800));
        })];
        // His teeth are brown, and each right answer brushes one of them.
        static Node OneTooth(int tooth, Color color)
        {
            var isAbove = tooth < 5;
            // Teeth 0 to 4 take the roots 1, 4, 7, 10 and 13 above, and 5 to 9 take 16, 19, 22, 25
            // and 28 below. Tooth 7, for example, gets 2 * 3 + 16 = 22.
            var root = Root(tooth % 5 * 3 + (isAbove ? 1 : 16));
            // The 56 shifts an upper tooth down from its root and a lower one up, so both point
            // into the mouth. It is multiplied by size, as the root's own place is, to fit the
            // jaws.
            return Named($"tooth {tooth}", Pic($"pointed tooth/{color}/{(isAbove ? "above" : "below")}", mouth + root.X * size, level + (root.Y + (isAbove ? -56 : 56)) * size, 150 * size).Floating());
        }
        // Called once for each page, so each has its own town, jaws and teeth. It covers all ten
        // foods both times, since the question number runs on over the pages. White tooth i gets
        // the number i * 7 % 10 + 1; as 7 and 10 share no factor, each number from 1 to 10 comes
        // up once. Teeth 0, 3, 6 and 9 get 1 to 4, so the white spreads about instead of going
        // along the row.
        Node Town() => AsOne(
            WithEachQuestion(food.Select(f => Landscape(new(f.Place.Place, f.Place.Mood), 1.4f, 0, 100))),
            Jaws(mouth, level, size),
            AsOne(Enumerable.Range(0, 10).Select(i => OneTooth(i, "#A9713F").With(answer: 0))),
            AsOne(Enumerable.Range(0, 10).Select(i => OneTooth(i, Color.White).With(answer: i * 7 % 10 + 1))),
            WithEachQuestion(food.Select((f, i) => Mouse(mouth + (i % 2 == 0 ? -160 : 130), f.IsGood ? Pose.Hold : Pose.Refuse, .85f, -160, f.IsGood ? "🪥" : null))));
        // The pages part at 6, which must equal SecondPage in C6_L15_V8. The list in now has one
        // entry for each question, its own number, so question 3 brings dish 3.
        return WithCounter(On(Place.Kitchen, Scene(part,
            Group("first dishes", 0, 0, 0, 0, [Town(), .. dishes[..6]]),
            Later(Group("other dishes", 0, 0, 0, 0, [Town(), .. dishes[6..]])),
            // One dish at a time is on the table.
            AsOne(new AFewAtATime { things = dishes, from = x, now = [.. food.Select((_, i) => $"{i}")] }),
            Group("cards", 772, -345, 0, 0, part.dragItemList.Select((card, i) => Home(card, 0, 92 - i * 190))))), part,
            // He lights up the night.
            View(new(Place.Street, Mood.Night), 1.4f, 0, 60, new Confetti(), Pic("soft light", 0, 0, 2400).Floating(), Jaws(0, 20, .95f), AsOne(SideBySide(4, 230).Select((at, i) => Pic("✨", at, 190 - i % 2 * 330, 170).Comes(i * .2f))),
                Friend("bear", -760, Pose.Cheer, 1, -440).PutsOn("🕶️"), Friend("owl", 760, Pose.Cheer, 1, -440).PutsOn("🕶️"), Mouse(0, Pose.Cheer, .9f, -160, "🪥").PutsOn("🕶️")))
            .Ends("mouse", "Sixty white teeth! Put on your sunglasses!");

        static Node Dish(string name, Sprite[] pictures, bool isGood)
        {
            var many = pictures.Length;
            // A function, because the food is needed twice: once lying on the plate and once
            // flying. More than three pieces go in rows of four, so the last of ten lollies (i =
            // 9) lies at -55, 120 in the third row. Fewer stand side by side, and a single one is
            // drawn larger.
            Node Served() => AsOne(many > 3 ? Enumerable.Range(0, many).Select(i => Pic(pictures[i], i % 4 * 110 - 165, -100 + i / 4 * 110, 220).Floating()) : SideBySide(many, 210).Zip(pictures,
                (at, picture) => Pic(picture, at, 0, many == 1 ? 420 : 300).Floating()));
            var served = Served();
            // Targets count from the dish's own centre. Good food goes to mouth - x = -960, which
            // is -300 in the scene and so the middle of the mouth, shrinks on the way and leaves
            // at 1.1, after the flight. Bad food spins off to the upper right.
            var goes = isGood ? Served().Moves(mouth - x, -100, .1f, .6f).Grows(.5f, .1f, .6f).Leaves(1.1f) : Served().Moves(500, 700, .1f, .8f).Turns(-200, .1f, .8f);
            // The resting food is handed to Instead, so that the flying copy takes its place and
            // isn't seen beside it. The tooth comes at .7 and its sound at .8, when the good food
            // has reached the mouth.
            return Group(name, x, y, 520, 480,
            [
                new Shape { Color = Color.Clear },
                Plank(0, -270, 60, 150), Oval(0, -195, 520, 90, Color.White, "#DCE6F2"),
                served,
                Later(Group("right", 0, 0, 0, 0, new Instead { of = served }, goes, Pic(Tooth(isGood, isGood ? "happy" : "sad"), 0, 20, 420).Floating().Comes(.7f),
                    // A white tooth sings, and a brown one groans.
                    (isGood ? Pic("🎶", -170, 210, 190).Floating() : Text("Ouch!", 120, -20, 230, 420, color: Color.Red, weight: 800)).Comes(.8f).Wobbles(12, .9f))),
                WrongSign(260),
            ]);
        }
    }
}
