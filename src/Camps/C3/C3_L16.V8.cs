/*
 * Builds a matching round of ten questions in which an animal and the food it likes have to be
 * touched. An index into pairs runs through it: asked, others, both item lists and the answers
 * name an animal by that number. V8 makes the part first, then the animals and plates whose clicks
 * go to it, and lays them into one scene, where two AFewAtATime pieces hold the line-up for each
 * question. Meals gives the picture of each meal in the same order as asked. HisOwnLunch builds
 * the closing scene twice, once with a plate and once with the cake.
 */
namespace Kestova.Camps;

// Who eats what? First each of them alone, at last all of them at one table.
public sealed partial class C3_L16
{
    /// <summary>
    /// The place in this list is the animal's number, so a new pair goes to the end, or the numbers
    /// in others and asked have to move with it. V7 finds the same entries through Food, which has
    /// to stay unique for that. Eats is a picture: for the horse it is "fresh grass", while his
    /// Food is the word "grass".
    /// </summary>
    static readonly (string Animal, string Food, Sprite Eats)[] pairs = [("panda", "bamboo", bamboo), ("lion", "meat", Meat), ("bear", "honey", Honey), ("dog", "bone", Bone), ("horse", "grass", grass)];

    // Who doesn't like the same: a dog would take the meat, too.
    static readonly int[][] others = [[1, 3], [2, 4], [3, 0], [0, 4], [2, 3]];

    /// <summary>
    /// Writes one question's line-up as numbers joined by commas. The parameter by turns the row
    /// without changing who is in it: from a,b,c a value of 1 makes b,c,a, 2 makes c,a,b, and 0
    /// leaves the order alone.
    /// </summary>
    static string WithOthers(int i, int turn, int by = 0)
    {
        // Animals and plates pass the same i and turn, so as long as Among answers alike both
        // times, the two rows hold the same set.
        var all = Among(i, turn, others[i]);
        // Skip and Take don't fail when by is too big. They hand back the row unturned, so with
        // three entries a by of 3 would put each plate before its own animal.
        return string.Join(',', all.Skip(by).Concat(all.Take(by)));
    }

    /// <summary>
    /// Turns a number from pairs into a drawn friend, with a size that suits the animal. The horse
    /// is scaled down to .72 unless he eats, so 1.2 becomes .864, and holds is dropped for him:
    /// whoever wants grass in the picture has to add it. Panda and bear take the last arm, where
    /// the name in pairs is also the friend's name.
    /// </summary>
    static Node Guest(int i, float x, Pose does, float size, float foot, Sprite? holds = null) => pairs[i].Animal switch
    {
        // He eats from the ground.
        "horse" => Friend("🐎", x, does, size * (does == Pose.Eat ? .95f : .72f), foot),
        "lion" => Friend("🦁", x, does, size * .92f, foot, holds),
        "dog" => Friend("🐶", x, does, size, foot, holds),
        var animal => Friend(animal, x, does, size, foot, holds),
    };

    // Fox's dinner goes round the world, and nobody has the right plate.
    public Node V8()
    {
        // Planks 110 high stand 115 apart, which leaves a gap of 5 between them. Two questions use
        // this, and each call builds nodes of its own.
        static Node Wood() => AsOne(Plank(0, -230, 2100, 110, "#B9814F"), Plank(0, -345, 2100, 110, "#A06C3F"), Plank(0, -460, 2100, 110, "#8A5A34"));
        static Node Water() => AsOne(Flat("water", 0, -400, 2000, 440, "#3D9BE0", 0), Near("swell", -500, -190, 1100), Near("swell", 500, -200, 1100));
        // With y as the middle, the upper edge is at -520 + 360 = -160, so plates at -220 stand on
        // the ground and not behind it.
        static Node Ground(Color top, Color bottom) => Oval(0, -520, 2700, 720, top, bottom);

        (string Line, int Who, Backdrop Where, Node Before)[] asked =
        [
            ("Feed the lion! Touch him and his food.", 1, new(Place.Zoo), LongTable(-195, "#FF9F9F")),
            ("Feed the panda! Touch him and his food.", 0, new(Place.Forest), Wood()),
            ("Feed the dog! Touch him and his food.", 3, new(Place.Beach), Water()),
            ("Feed the horse! Touch him and his food.", 4, new(Place.Farm), Ground("#F7D774", "#D9A441")),
            ("Feed the bear! Touch him and his food.", 2, new(Place.Snow), Ground("#FFFFFF", "#C9DDF5")),
            ("Crunch, crunch, all day! Touch the animal and its food.", 0, new(Place.Jungle), Water()),
            ("<by=🦁>Roar! I'm hungry! Touch me and my food.", 1, new(Place.Desert, Mood.Evening), Ground("#F5C27A", "#C98A4B")),
            ("Who says woof? Touch the animal and its food.", 3, new(Place.ShipDeck, Mood.Evening), Wood()),
            ("Who likes sweet things? Touch the animal and its food.", 2, new(Place.Party), LongTable(-195, "#B7A4F2")),
            ("You can ride him. Touch the animal and its food.", 4, new(Place.Space), Ground("#D9DCEB", "#8F95B5")),
        ];
        // An answer is the animal's number and the plate's number. Both lists are in the order of
        // pairs, so the two are equal: the lion's question gets "1,1".
        var part = new C3_L16_V8 { wrongSign = WrongSign(200), problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},{a.Who}"))] };
        // The part has to exist by now, because the clicks are bound to its methods. Each animal
        // is built at x 0 and gets its place from AFewAtATime.
        part.itemsFirstList = [.. pairs.Select((p, i) => Playing(p.Animal, 0, 150, 430, 440,
            Guest(i, 0, Pose.Stand, 1.2f, -330).Feels(Feeling.Hungry),
            Guest(i, 0, Pose.Cheer, 1.2f, -330).Feels(Feeling.Yummy)).Calls(part.ClickFirstLineItem, i))];
        // The number handed to the click is again the one from pairs. "right" is left empty here,
        // since the eating is shown by meals and not on the plate.
        part.itemsSecondList = [.. pairs.Select((p, i) => Group(p.Food, 0, -220, 340, 260,
            new Shape { Color = Color.Clear },
            Oval(0, -75, 380, 110, Color.White, "#E3EAF3").Edged(10, "#BFE0FF"),
            Later("right", AsOne()),
            Named("face", AsOne(Pic(p.Eats, 0, 20, 270)))).Calls(part.ClickSecondLineItem, i))];

        // Meals has ten entries, one for each of asked and in the same order. A question added or
        // moved there needs the same change in Meals, or the wrong animal is seen eating.
        var meals = Later(WithEachQuestion(Meals()));
        // The meal lies over the animals and plates, and must not take the touches meant for them.
        meals.Touchable = false;
        // The order is from back to front: landscape, animals, the table or ground before them,
        // then the plates. In "turns" the plates are shifted by 1 or 2 in turn. Three guests stand
        // at -560, 0 and 560, and neither shift brings a plate back to its owner.
        var scene = Scene(part,
        [
            WithEachQuestion(asked.Select(a => Landscape(a.Where, 1.3f, 0, 40))),
            .. part.itemsFirstList,
            WithEachQuestion(asked.Select(a => a.Before)),
            .. part.itemsSecondList,
            part.wrongSign,
            new Node("turns")
            {
                With =
                {
                    // Everybody's plate stands before somebody else.
                    new AFewAtATime { things = part.itemsFirstList, now = [.. asked.Select((a, i) => WithOthers(a.Who, i))], from = -560, step = 560 },
                    new AFewAtATime { things = part.itemsSecondList, now = [.. asked.Select((a, i) => WithOthers(a.Who, i, 1 + i % 2))], from = -560, step = 560 },
                },
            },
            meals,
            new Node("tastes") { With = { new Tastes { meals = meals } } },
        ]);
        // The two calls build separate scenes: false shows Fox before a plate of grass, meat and
        // bone, true shows him with his cake.
        return WithCounter(On(Place.Zoo, scene), part, HisOwnLunch(false)).Ends("bear", "Fox! Aren't you hungry?")
            .Farewell(([("panda", "Ha, ha! Here is your cake, Fox.")], HisOwnLunch(true)));
    }

    // In the order of the questions. Whoever eats is where he has been waiting, so that the food flies to him.
    static Node[] Meals() =>
    [
        View(Place.Zoo, Mood.Day, 1.6f, Friend("🦁", -440, Pose.Eat, 1.3f, -380, Meat).Feels(Feeling.Yummy), Friend("fox", 520, Pose.Carry, .95f, -380, Meat, "cook's cap")),
        // He has eaten the forest.
        View(Place.Forest, Mood.Day, 1.5f, Pic(bamboo, -560, -40, 700), Pic(bamboo, -60, -130, 520), Friend("panda", 500, Pose.Eat, 1.5f, -400, bamboo).Feels(Feeling.Chews)),
        View(Place.Beach, Mood.Day, 1.5f, Flat("water", 0, -400, 2000, 400, "#3D9BE0", 0),
            AsOne(Pic(Bone, 0, -190, 800).Turned(-45).Floating(), Friend("🐶", 0, Pose.Sit, 1.1f, -200).Feels(Feeling.Laughs).Meant()).Moves(160, 0, .6f, 2),
            Near("swell", -500, -330, 1200), Near("swell", 500, -330, 1200)),
        View(Place.Farm, Mood.Day, 1.5f, Friend("🐎", -480, Pose.Eat, 1.4f, -380).Feels(Feeling.Chews), Pic(grass, 200, -180, 460), Friend("🐑", 640, Pose.Eat, 1.1f, -380)),
        View(Place.Snow, Mood.Day, 1.6f, Friend("bear", 460, Pose.Hold, 1.4f, -400, Honey).Feels(Feeling.Yummy).PutsOn("🧣"), Friend("🐧", -560, Pose.Cheer, 1.3f, -380), Friend("🐧", -130, Pose.Cheer, .9f, -360)),
        View(Place.Jungle, Mood.Day, 1.6f, Friend("panda", 0, Pose.PlayTheFlute, 1.45f, -400).Feels(Feeling.Happy), Friend("🐒", 600, Pose.Cheer, 1.3f, -380), Pic("🎶", -480, 230, 300)),
        View(Place.Desert, Mood.Evening, 1.6f, Friend("🦁", -400, Pose.Shout, 1.3f, -380).Feels(Feeling.Happy), Friend("fox", 480, Pose.Fall, 1.3f, -360).Feels(Feeling.Surprised)),
        View(Place.ShipDeck, Mood.Evening, 1.4f, Friend("🐶", 440, Pose.Juggle, 1.35f, -400, Bone).Feels(Feeling.Laughs), Friend("mouse", -400, Pose.Clap, 1.8f, -380)),
        View(Place.Party, Mood.Day, 1.4f, Friend("bear", 0, Pose.Juggle, 1.25f, -400, Honey).Feels(Feeling.Yummy), Friend("🐝", -600, Pose.Cheer, 1, 0), Friend("🐝", 620, Pose.Cheer, 1, -60)),
        View(Place.Space, Mood.Day, 1.3f, Friend("fox", -300, Pose.RideAHorse, 1.4f, -380, "🐎").Feels(Feeling.Laughs), Pic("🚀", 600, 0, 560)),
    ];

    // At last everybody feeds Fox, just as well as he has fed them.
    static Node HisOwnLunch(bool isCake) => View(Place.Zoo, Mood.Night, 1.4f, 0, 40,
    [
        .. SideBySide(2, 960).SelectMany(x => new[] { "", " lights" }.Select(lamps => Near($"fairy lights{lamps}", x, 330, 980))),
        Friend("🦁", -720, Pose.Clap, 1.1f, -330).Feels(Feeling.Laughs),
        Friend("panda", -400, Pose.Clap, 1.1f, -330).Feels(Feeling.Happy),
        Friend("fox", 0, isCake ? Pose.Cheer : Pose.Mouth, 1.35f, -330).Feels(isCake ? Feeling.Laughs : Feeling.Surprised),
        Friend("bear", 400, Pose.Clap, 1.1f, -330).Feels(Feeling.Laughs),
        Friend("🐶", 730, Pose.Clap, 1.1f, -330).Feels(Feeling.Happy),
        LongTable(-195, "#FF9F9F"),
        isCake ? Pic("🎂", 0, -130, 480).Comes(.2f) : AsOne(Oval(0, -220, 760, 130, Color.White, "#E3EAF3"), Pic(grass, -190, -90, 300), Pic(Meat, 190, -120, 260), Pic(Bone, 0, -60, 320)),
    ]);
}
