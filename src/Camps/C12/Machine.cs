namespace Kestova.Camps;

/// <summary>What a machine can show. The first numbers are counted slowly.</summary>
public enum ANIM_MODE { NumberPanel, speedPanel, priceCardPanel, therometer, debtCardPanel, NumberPanel_first }

public enum ANIM_Sub_MODE { increase, stop, decrease }

/// <summary>What a right answer does to the machine.</summary>
public class ButtonIdentifier
{
    public ANIM_Sub_MODE animType;
    public ANIM_MODE panelType;
}
