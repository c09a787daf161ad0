/*
 * Asks of ten foods whether they are good or bad for the teeth, and answers with a view into the
 * mouth. The food table drives it all: problems, dishes, wrong neighbours and background scenes
 * are derived from it by position, so its order is shared by them. The learner drags the "good" or
 * the "bad" card onto the dish that the line speaks of, while a dish of the other kind stands
 * beside it. The dishes are in two groups, for the first six questions and the last four. The part
 * object must have its cards before they are laid out, and its places before their answers are
 * filled in.
 */
using static Kestova.Camps.Teeth;

namespace Kestova.Camps;

// Hippo's teeth are even larger, and Mouse is everybody's dentist.
public sealed partial class C6_L15
{
    // Crocodile eats round the town, and then one sees what his teeth say to it.
    public Node V8()
    {
        // The table draws its foods around this point, and Dish takes it away again. A new food
        // must be placed relative to x and y too, or it will sit crooked on its dish.
        const float x = 250, y = -130;
        // The jaws come first, so that the given pieces lie in front of them.
        static Node Mouth(Backdrop where, params IEnumerable<IPiece?> with) => View(where, 1.4f, 0, 60, [Jaws(0, -25, 1.35f), .. with]);
        // The four sparkles alternate between 230 and -200 and appear a tenth of a second apart,
        // from .1 to .4.
        static Node Shine() => AsOne(SideBySide(4, 330).Select((at, i) => Pic("✨", at, 230 - i % 2 * 430, 190).Comes(.1f + i * .1f)));
        static Node Ouch(float at, float up) => Text("Ouch!", 150, at, up, 520, color: Color.White, weight: 800).Wobbles(12, .3f).Wobbles(12, .9f);
        // It is as wide as the mouth of InTheMouth and covers its lower part; pieces listed after
        // it float in front of the liquid.
        static Node Liquid(string name, Color color) => Flat(name, 0, -400, 1960, 460, color, 0);
        static Node Hungry(Pose pose = Pose.Beg) => Croc(-480, pose, 1.4f, y: -430).Feels(Feeling.Hungry);
        (string Name, Node Thing, bool IsGood, string Line, string Told, Backdrop Place, Node Who, Node Inside)[] food =
        [
            ("carrot", Pic("🥕", x, y, 560), true, "Good or bad for Crocodile's teeth? Here's a carrot.", "Good! It brushes his teeth.", new(Place.Garden), Hungry(),
                Mouth(new(Place.Garden), Mouse(0, Pose.Cheer, 1.1f, -290), Pic("🥕", -330, 130, 330).Moves(330, 130, .1f, .8f).Moves(-330, 130, .9f, .8f), Shine())),
            ("water", Pic(Drinks.Water, x, y, 580), true, "Water after lunch? Glug!", "Good! It washes his teeth.", new(Place.Restaurant), Croc(-480, Pose.Mouth, 1.4f, y: -430),
                InTheMouth(new(Place.Restaurant), Row(true, "happy"), Pic("rubber-duck", 500, -50, 400).Moves(-420, -50, .1f, 2), Liquid("water", "#5CC4F0B0"))),
            ("bag of sweets", AsOne(SideBySide(2, 270).Select(at => Pic(at < 0 ? Sweets : "🍭", x + at, y - 30, 400))), false, "A bag of sweets before bed! Hmm.", "Bad! They stick to his teeth.", new(Place.Bedroom, Mood.Night),
                Croc(-480, Pose.Hush, 1.4f, y: -430).Wears(Clothes.Pyjamas),
                InTheMouth(new(Place.Bedroom, Mood.Night), Row(false, "angry"), AsOne(SideBySide(5, 325).Select((at, i) => Pic(i % 2 == 0 ? Sweets : "🍭", at, 700, 250).Moves(at, 150, i * .08f, .4f))), Ouch(0, 330))),
            ("chocolate egg", Pic(ChocolateEgg, x, y, 560), false, "A chocolate egg, and no toothbrush in the house!", "Bad! Now two teeth hurt.", new(Place.LivingRoom, Mood.Evening), Hungry(Pose.Cheer),
                InTheMouth(new(Place.LivingRoom, Mood.Evening), AsOne(SideBySide(2, 760).Select(at => AsOne(Pic(Tooth(false, at < 0 ? "sad" : "angry"), at, -40, 660), GumsAt(at, 560)))),
                    Pic(ChocolateEgg, 0, 700, 560).Moves(0, -110, .1f, .4f), Ouch(0, 300))),
            ("milk", Pic(Groceries.Milk, x, y, 580), true, "Milk from a happy cow.", "Good! It makes his teeth strong.", new(Place.Farm), Hungry(Pose.Think),
                InTheMouth(new(Place.Farm), Pic("💪", -470, 20, 460).Wobbles(12, .2f).Wobbles(12, .8f), Pic("💪", 470, 20, 460).Mirrored().Wobbles(12, .2f).Wobbles(12, .8f), Pic(Tooth(true, "happy"), 0, 0, 780), GumsAt(0, 660))),
            ("ten lollies", AsOne(InRows(10, 5, 132, 230, x - 30, y).Select(at => Pic("🍭", at.X, at.Y, 190))), false, "You mustn't eat so many! Ten lollies!", "Bad! He can't close his mouth.", new(Place.Circus),
                Mouse(-480, Pose.Explain, 1.9f, -430).FacingRight(),
                Mouth(new(Place.Circus), AsOne(SideBySide(10, 105).Select((at, i) => Pic("🍭", at, -10 + i % 2 * 40, 400).Wobbles(8, i * .05f))), Ouch(0, -230))),
            ("lemonade", AsOne(SideBySide(2, 270).Select(at => Pic("lemonade", x + at, y, 480))), false, "Lemonade for breakfast, lemonade for lunch …", "Bad! His teeth are swimming in sugar.", new(Place.Beach), Hungry(),
                InTheMouth(new(Place.Beach), Row(false, "sad"), Liquid("lemonade", "#FFD84A98"), AsOne(SideBySide(4, 400).Select((at, i) => Pic("🫧", at, -200, 230).Moves(at, 260, i * .1f, 1.5f))), Ouch(0, 300))),
            ("broccoli", Pic("🥦", x, y, 580), true, "Crunch! Broccoli, with its little green hair.", "Good! There's a forest in his mouth.", new(Place.Market), Hungry(Pose.Think),
                Mouth(new(Place.Market), AsOne(SideBySide(5, 210).Select((at, i) => Pic("🥦", at, -120 - i % 2 * 40, 330).Comes(i * .08f))), Mouse(-100, Pose.Dance, .8f, -300), Friend("🐦", 230, Pose.Cheer, .6f, 40).Floating())),
            ("cheese", Pic("🧀", x, y - 20, 580), true, "A piece of cheese, says your dentist.", "Good! And I like it, too.", new(Place.Hospital), Mouse(-480, Pose.Explain, 1.9f, -430).FacingRight(),
                Mouth(new(Place.Hospital), Pic("🧀", 230, -110, 430), Mouse(-190, Pose.Eat, 1.2f, -290, "🧀").Feels(Feeling.Yummy), Shine())),
            ("sugar with honey", AsOne(Pic("sugar-bowl", x - 140, y - 60, 380), Pic("🍯", x + 150, y - 30, 440)), false, "Sugar on sugar, with honey on top!", "Bad! Now the bees are coming, too.", new(Place.Kitchen, Mood.Evening), Hungry(),
                Mouth(new(Place.Kitchen, Mood.Evening), Pic("🍯", 0, -130, 400), AsOne(SideBySide(5, 270).Select((at, i) => Pic("🐝", at * 3, 400, 230).Moves(at, 90 - i % 2 * 130, .1f, .6f))), Ouch(0, 330))),
        ];
        // An answer is the card and then the dish, such as "good,carrot". Both must be spelt like
        // the card's identifier and the dish's name further down.
        var part = new C6_L15_V8
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            problems = [.. food.Select(f => Ask(f.Line, $"{(f.IsGood ? "good" : "bad")},{f.Name}"))],
        };
        part.dragItems = [new() { _identifier = "good", _sprite = Tooth(true, "happy") }, new() { _identifier = "bad", _sprite = Tooth(false, "sad") }];
        // Made from dragItems, so those must be set first. Both cards serve all ten questions.
        part.dragItemList = [.. part.dragItems.Select(c =>
        {
            var card = DragCard(c._identifier, 370, 220, c._sprite);
            // The picture is moved to the left to make room for the word, which is centred at 72.
            card["face"]["Image"].Fill(12).At(-88, 0);
            return card.With(Text(c._identifier, 66, 72, 0, 200, weight: 800));
        })];
        // The cards have their homes one above the other, at 100 and -160. The group is kept in a
        // variable because the answer pictures hide it.
        var cards = Group("cards", 760, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, 0, 100 - i * 260)));
        // Beside each stands something else, and the line tells which one is meant.
        const float first = -110, step = 440;
        // Gives 0 or 1: whether the dish that is meant stands at first (-110) or one step further
        // (330). It is asked again for the answer picture and for the order on the table, and all
        // three must agree.
        static int PlaceOf(int question) => FewAtOnce.PlaceFor(question, 4) % 2;
        // The inner group shifts the food back by x and y, so that it is centred on its dish
        // before it is made smaller. The clear shape gives the place an area without showing it.
        Node Dish(string name, Node thing) => Group(name, 0, y, 420, 520, new Shape { Color = Color.Clear }, Group("", 0, 0, 0, 0, AsOne(thing).At(-x, -y)).Sized(.74f).At(0, -70), WrongSign(260));
        // Takes the neighbour from the five foods of the other kind, two further on and round
        // again: the carrot (0) gets the third bad one, the ten lollies, and the chocolate egg (3)
        // gets the first good one, the carrot. This needs five of each kind; with fewer, ElementAt
        // would throw. The food already lies on its own dish, so a copy is used.
        Node[] others = [.. food.Select((one, i) => food.Where(f => f.IsGood != one.IsGood).ElementAt((i + 2) % 5)).Select((f, i) => Dish($"other {i}", f.Thing.Copy()).With(Later("right", AsOne())))];
        // The answer picture is a child of its dish but must fill the screen, so it undoes the
        // dish's position. A dish at 330 has it at 110 - 440 = -330, which brings it back to 0; -y
        // does the same for the height. Cards and neighbour are hidden meanwhile.
        Node[] dishes = [.. food.Select((f, i) => Dish(f.Name, f.Thing)
            .With(Later(Group("right", -first - PlaceOf(i) * step, -y, 0, 0, new Instead { of = cards }, new Instead { of = others[i] }, f.Inside))))];
        // The dishes go in before the others, for the next line pairs the first ten places with
        // the foods. Zip stops when the foods end, so the neighbours get no answer text.
        PlacesFor(part, [.. dishes, .. others]);
        foreach (var (dish, f) in part.slotItems.Zip(food)) (dish._rightdescription, dish._rightaudio) = (f.Told, Spoken(f.Told, "mouse"));
        // Each half has its own places.
        Node Town(int half) => WithEachQuestion(food.Select((f, i) => i / 6 == half ? View(f.Place, 1.5f, 0, 60, AsOne(f.Who).At(-150, 0)) : AsOne()));
        // Six is the border in Town and in both slices, and the three must change together. In the
        // now list a number counts through dishes and then others, so the neighbour of food i is i
        // + 10. For food 2 it says "2,12" when the dish stands at the first place, and "12,2" when
        // it stands at the second.
        return WithCounter(On(Place.Kitchen, Scene(part,
            Group("first dishes", 0, 0, 0, 0, [Town(0), .. others[..6], .. dishes[..6]]),
            Later(Group("other dishes", 0, 0, 0, 0, [Town(1), .. others[6..], .. dishes[6..]])),
            AsOne(new AFewAtATime { things = [.. dishes, .. others], from = first, step = step, now = [.. food.Select((_, i) => PlaceOf(i) == 0 ? $"{i},{i + food.Length}" : $"{i + food.Length},{i}")] }),
            cards)), part,
            // He lights up the night.
            View(Place.Street, Mood.Night, 1.4f, 0, 60, new Confetti(), Pic("soft light", 0, 0, 2400), Jaws(0, 20, .95f), AsOne(SideBySide(4, 230).Select((at, i) => Pic("✨", at, 190 - i % 2 * 330, 170).Comes(i * .2f))),
                Friend("bear", -760, Pose.Cheer, 1, -440).PutsOn("🕶️"), Friend("owl", 760, Pose.Cheer, 1, -440).PutsOn("🕶️"), Mouse(0, Pose.Cheer, .9f, -160, "🪥").PutsOn("🕶️")))
            .Ends("mouse", "Sixty white teeth! Put on your sunglasses!");
    }
}
