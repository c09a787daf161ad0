namespace Kestova.Camps;

// Rabbit's new house: who knocks, and who lives behind which door.

/// <summary>When a question's second line comes, and what it says.</summary>
public class C4_L22_V3_Data
{
    public float interval;
    public string extra_str = "";
}

/// <summary>How many knocks, and on which door.</summary>
public class C4_L22_V7_Data
{
    public int count_num, answer_num;
}
