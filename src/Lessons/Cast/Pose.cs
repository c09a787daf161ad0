namespace Kestova.Lessons;

/// <summary>What a friend does. <see cref="Deeds"/> says what it looks like.</summary>
public enum Pose
{
    Stand, Wave, Point, Hold, Cheer,

    // With what is said: open hands, a hand on the heart, leaning forward, counting on fingers, calling somebody near, a raised palm, joined hands, a finger at the lips.
    Explain, Promise, Ask, Shrug, Count, Beckon, Refuse, Beg, Hush,

    /// <summary>Under an umbrella.</summary>
    Shelter,

    /// <summary>On whatever stands there: a chair, a bench, a box as high as its legs.</summary>
    Sit,

    /// <summary>On its back, with closed eyes.</summary>
    Sleep,

    /// <summary>A hand at the chin.</summary>
    Think,

    // Both hands there, as in songs about the body.
    Head, Shoulders, Knees, Toes, Eyes, Ears, Mouth, Nose,

    // With the whole body.
    Run, Jump, Kick, Throw, Catch, Juggle, Push, Pull, Carry, Climb, Crawl, Swim, Dive, Dance, Clap, Bow, Kneel, Fall, SitOnTheGround, Lie,

    // At home, at school and in the garden.
    Read, Write, Draw, Paint, Type, Cook, Eat, Drink, Sweep, Wash, BrushTeeth, Comb, SleepInBed, WakeUp, Knock, OpenADoor,
    Dig, Plant, Water, Pick, Fish,

    // On the way.
    Row, RideABike, RideAHorse, Drive, Ski, Skate,

    // Music, and whatever else ears, eyes and mouths do.
    Sing, Drum, PlayTheGuitar, PlayTheViolin, PlayThePiano, PlayTheTrumpet, PlayTheFlute, Phone, TakeAPhoto, Listen, UseATelescope, PointUp, Shout, Sneeze, Cry, Laugh,

    // Two friends do these together: see Kit.Together.
    Hug, HugBack, ShakeHands, Whisper, HearASecret,

    // Each in its own way: Fly has arms for wings.
    Walk, Fly,
}
